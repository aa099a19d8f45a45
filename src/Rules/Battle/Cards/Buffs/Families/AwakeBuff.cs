namespace ZarnGame;

/// <summary>Cancels the next freeze, sleep-walk or step effect aimed at its holder; the carrier finds it by its type.</summary>
public class AwakeBuff : SecretBuffBase
{
    public AwakeBuff() => buffType = EBuffType.Awake;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => 50;
}
