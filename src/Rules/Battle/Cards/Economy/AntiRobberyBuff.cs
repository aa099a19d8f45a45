namespace ZarnGame;

/// <summary>Stops the next robbery of its holder; the carrier finds it by its type.</summary>
public class AntiRobberyBuff : SecretBuffBase
{
    private const float Points = 50;

    public AntiRobberyBuff() => buffType = EBuffType.AntiRobbery;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
