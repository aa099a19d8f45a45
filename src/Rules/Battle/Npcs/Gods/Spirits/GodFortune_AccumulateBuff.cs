/*
 * Adds its percentage points to each attack record handed to BuffAttack, and answers a heal only
 * with an activation action.
 */
namespace ZarnGame;

/// <summary>Raises attack. Several of them add up when they are added side by side.</summary>
public class GodFortune_AccumulateBuff : GodBuffBase
{
    protected int atkBuffValue;

    public GodFortune_AccumulateBuff(int casterIndex, int roundCount, int atkBuffValue) : base(roundCount, casterIndex)
    {
        godKey = EGodType.Fortune;
        utilityType = EBuffUtilityType.PositiveSpirit;
        this.atkBuffValue = atkBuffValue;
    }

    protected override int PointsPerThreeRounds => 55;

    /// <summary>
    /// Each instance adds its own value to the same field, so two buffs of 10 turn 100 into 120.
    /// </summary>
    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += atkBuffValue;

    /// <summary>
    /// The heal's DamageData stays untouched here.
    /// </summary>
    public override List<DisplayActionBase>? OnReceiveHeal(PlayerBase player, DamageData damage, BattleModel? model) =>
        [new GodActiveDA(player.playerIndex, buffId, this)];

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), atkBuffValue);
}
