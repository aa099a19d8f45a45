/*
 * Strips good buffs from its holder on arrival, then damages them on the schedule of
 * TurnEndGodBuffBase and lowers their attack percentage in BuffAttack. MakeDamage feeds both the
 * strike and the description, so the two start from the same numbers.
 */
namespace ZarnGame;

/// <summary>Hurts its holder, lowers their attack, and on its arrival removes the newest buffs that are good for them.</summary>
public class GodSuperDemonBuff : TurnEndGodBuffBase
{
    private static readonly List<EBuffUtilityType> Good = [EBuffUtilityType.Positive, EBuffUtilityType.PositiveSpirit];

    private readonly int damageValue;
    private readonly int attackDebuffValue;
    private readonly int removeSpiritCount;

    public GodSuperDemonBuff(int casterIndex, int roundCount, int damageValue, int attackDebuffValue, int removeSpiritCount)
        : base(roundCount, casterIndex)
    {
        godKey = EGodType.SuperDemon;
        utilityType = EBuffUtilityType.NegativeSpirit;
        this.damageValue = damageValue;
        this.attackDebuffValue = attackDebuffValue;
        this.removeSpiritCount = removeSpiritCount;
    }

    protected override int PointsPerThreeRounds => -55;

    /// <summary>
    /// The removals stand before the arrival strike. When the holder is also the caster, the base
    /// gives null and only the removals remain.
    /// </summary>
    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) =>
    [
        .. model.players[playerIndex].buffCarrier.RemoveNewestForCertainUtilityTypeBuff(removeSpiritCount, Good, model),
        .. base.OnAddThis(model, playerIndex) ?? [],
    ];

    protected override List<DisplayActionBase> Act(PlayerBase holder) => Strike(holder.playerIndex, MakeDamage());

    /// <summary>
    /// Builds a new record at each call. OtherDemon is not among the sources that
    /// WoundDemonBuffBase.IsProvokedBy excludes by default, so this damage can provoke a wound
    /// demon on the same holder, while plain Demon damage can't.
    /// </summary>
    private DamageData MakeDamage() => SpiritDamage.Demon(damageValue, casterIndex, EDamageSourceType.OtherDemon);

    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage -= attackDebuffValue;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), -attackDebuffValue, ValueNow(MakeDamage(), player, dataModel));
}
