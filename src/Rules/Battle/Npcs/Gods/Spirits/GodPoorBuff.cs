/*
 * Takes percentage points off its holder's defence whenever a damage record passes through
 * BuffDefense.
 */
namespace ZarnGame;

/// <summary>Lowers defence.</summary>
public class GodPoorBuff : GodBuffBase
{
    private readonly int buffValue;

    public GodPoorBuff(int casterIndex, int roundCount, int buffValue, bool isAdvanced = false) : base(roundCount, casterIndex)
    {
        godKey = EGodType.Poor;
        utilityType = EBuffUtilityType.NegativeSpirit;
        this.buffValue = buffValue;
    }

    protected override int PointsPerThreeRounds => -55;

    protected override bool CountsCurrentTurn(int holder) => true;

    /// <summary>
    /// With a buffValue of 30, a defence percentage of 100 becomes 70.
    /// </summary>
    public override void BuffDefense(DamageData damage, PlayerBase player) => damage.defencePercentage -= buffValue;

    /// <summary>
    /// buffValue is stored as a positive number, so it is negated for the text.
    /// </summary>
    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), -buffValue);
}
