/*
 * Takes percentage points off its holder's attack in BuffAttack.
 */
namespace ZarnGame;

/// <summary>Lowers attack.</summary>
public class GodWeakBuff : GodBuffBase
{
    private readonly int buffValue;

    public GodWeakBuff(int casterIndex, int roundCount, int buffValue) : base(roundCount, casterIndex)
    {
        godKey = EGodType.Weak;
        utilityType = EBuffUtilityType.NegativeSpirit;
        this.buffValue = buffValue;
    }

    protected override int PointsPerThreeRounds => -55;

    /// <summary>
    /// With a buffValue of 25, 100 becomes 75.
    /// </summary>
    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage -= buffValue;

    /// <summary>
    /// Negated because the field holds the size of the loss as a positive number.
    /// </summary>
    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), -buffValue);
}
