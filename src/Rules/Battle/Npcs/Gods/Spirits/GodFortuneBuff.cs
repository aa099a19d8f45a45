/*
 * Adds fixed percentage points to its holder's attacks and to the heals that reach them.
 * BuffAttack and OnReceiveHeal write straight into the DamageData they are handed, so nothing on
 * the holder changes.
 */
namespace ZarnGame;

/// <summary>Raises attack, and the heals that its holder receives.</summary>
public class GodFortuneBuff : GodBuffBase
{
    private readonly int atkBuffValue;
    private readonly int moneyBuffValue;

    /// <summary>
    /// The base constructor takes the same two ints in the opposite order, so swapping them would
    /// compile without a warning.
    /// </summary>
    public GodFortuneBuff(int casterIndex, int roundCount, int atkBuffValue, int moneyBuffValue) : base(roundCount, casterIndex)
    {
        godKey = EGodType.Fortune;
        utilityType = EBuffUtilityType.PositiveSpirit;
        this.atkBuffValue = atkBuffValue;
        this.moneyBuffValue = moneyBuffValue;
    }

    protected override int PointsPerThreeRounds => 55;

    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += atkBuffValue;

    public override List<DisplayActionBase>? OnReceiveHeal(PlayerBase player, DamageData damage, BattleModel? model)
    {
        // Points are added, not multiplied: with a value of 20, a percentage of 100 becomes 120.
        damage.healPercentage += moneyBuffValue;
        return [new GodActiveDA(player.playerIndex, buffId, this)];
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), atkBuffValue, moneyBuffValue);
}
