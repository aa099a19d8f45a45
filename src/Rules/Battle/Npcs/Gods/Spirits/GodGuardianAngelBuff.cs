/*
 * Clears bad buffs when it arrives, then heals its holder through the turn-end schedule of
 * TurnEndGodBuffBase, and adds to their attack percentage in between. Act supplies the heal, and
 * the base decides when it runs.
 */
namespace ZarnGame;

/// <summary>Heals, raises attack, and on its arrival removes the newest buffs that are bad for its holder.</summary>
public class GodGuardianAngelBuff : TurnEndGodBuffBase
{
    private static readonly List<EBuffUtilityType> Bad = [EBuffUtilityType.Negative, EBuffUtilityType.NegativeSpirit];

    private readonly int healValue;
    private readonly int attackBuff;
    private readonly int removeBuffCount;

    public GodGuardianAngelBuff(int casterIndex, int roundCount, int healValue, int attackBuff, int removeBuffCount)
        : base(roundCount, casterIndex)
    {
        godKey = EGodType.GuardianAngel;
        utilityType = EBuffUtilityType.PositiveSpirit;
        this.healValue = healValue;
        this.attackBuff = attackBuff;
        this.removeBuffCount = removeBuffCount;
    }

    /// <summary>
    /// Removal comes first in the list and happens for any caster. The base part returns null when
    /// the holder cast the spirit on themselves, hence the fallback to an empty list; that holder
    /// gets the first heal at turn end.
    /// </summary>
    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) =>
    [
        .. model.players[playerIndex].buffCarrier.RemoveNewestForCertainUtilityTypeBuff(removeBuffCount, Bad, model),
        .. base.OnAddThis(model, playerIndex) ?? [],
    ];

    /// <summary>
    /// The heal names the holder as its caster, not casterIndex.
    /// </summary>
    protected override List<DisplayActionBase> Act(PlayerBase holder) =>
        Strike(holder.playerIndex, SpiritDamage.Heal(healValue, holder.playerIndex));

    public override void BuffAttack(DamageData damage, PlayerBase player) => damage.attackPercentage += attackBuff;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), attackBuff, HealNow(healValue, player, dataModel));
}
