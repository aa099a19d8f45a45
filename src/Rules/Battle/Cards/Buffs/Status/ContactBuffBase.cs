/*
 * Turns a meeting on a slot into display actions, whoever walks. OnPlayerMoveThrough covers the
 * holder's own steps and OnOtherPlayerPassBy those of others; both end in GetSingleDamageDA, where
 * a subclass decides what a meeting does. Subclasses build their damage with Hit, which reads
 * damageValue at that moment.
 */
namespace ZarnGame;

/// <summary>Hits every enemy whom its holder meets on a slot, whichever of the two is walking.</summary>
public abstract class ContactBuffBase : AbilityBuffBase
{
    private readonly EDamageSourceType source;
    /// <summary>
    /// Not readonly, because CactusBuff raises it with each further pair of gloves; later hits and
    /// the description then show the new value.
    /// </summary>
    protected int damageValue;
    protected readonly DistanceStruct areaDistanceStruct;

    protected ContactBuffBase(EBuffType buffType, EDamageSourceType source, int damageValue, DistanceStruct area, int casterIndex)
    {
        this.buffType = buffType;
        this.source = source;
        this.damageValue = damageValue;
        areaDistanceStruct = area;
        this.casterIndex = casterIndex;
        utilityType = EBuffUtilityType.PositiveEquip;
    }

    public override int DamageOfMeeting => damageValue;

    /// <summary>
    /// Ramming.Meet gets GetSingleDamageDA as a callback, so a subclass's override also serves the
    /// holder's own walk.
    /// </summary>
    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) =>
        Ramming.Meet(buffCarrier.ownerPlayer, model, GetSingleDamageDA);

    public override List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.IsAllyOf(buffCarrier.ownerPlayer) ? [] : GetSingleDamageDA(walkingPlayer, model);

    public abstract List<DisplayActionBase> GetSingleDamageDA(PlayerBase target, BattleModel model);

    public DamageData GetDamageData(int playerIndex) =>
        new(source) { damageType = EDamageType.NormalDamage, originValue = damageValue, casterIndex = playerIndex };

    /// <summary>
    /// The hit counts as dealt by the player who carries the buff now, while the description uses
    /// casterIndex.
    /// </summary>
    protected ReceiveDamageDA Hit(PlayerBase target) => new(target.playerIndex, GetDamageData(buffCarrier.ownerPlayer.playerIndex));

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(BuffDescDisplayer.ShownValue(GetDamageData(casterIndex), dataModel));
}
