namespace ZarnGame;

/// <summary>What a fast ride gives: more attack for the rest of the turn.</summary>
public class TailwindBuff(float attack, int casterIndex)
    : AttackandDefenseBuff(round: 1, attack, DEF_value: 0, EBuffType.Energy, casterIndex, EBuffUtilityType.Positive)
{
    /// <summary>Little by itself: it is over unless the holder strikes again in the same turn.</summary>
    private const float Points = 18;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(ATK_value);

    public override bool GrowsWithItsNumbers => false;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
