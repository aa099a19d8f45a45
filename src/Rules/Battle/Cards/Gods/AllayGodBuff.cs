namespace ZarnGame;

/// <summary>Turns away the next bad spirit meant for its holder, or the next good one meant for an enemy; the carrier finds it by its type.</summary>
public class AllayGodBuff : SecretBuffBase
{
    public AllayGodBuff() => buffType = EBuffType.AllayGod;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => 65;
}
