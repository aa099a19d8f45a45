/*
 * Lays an area from a start slot in the caster's direction and strikes it slot by slot. GetEffects
 * sends out one flying effect, then adds the actions of GetDAOnSlots in the order of the area.
 * IsEffectiveAt repeats the same area and IsHitBy tests, so a change to either belongs in both
 * places.
 */
namespace ZarnGame;

/// <summary>Strikes the slots of an area one by one.</summary>
public class AttackRearCard : AbstractZarnCardBase
{
    /// <summary>The effect that flies out from the caster.</summary>
    public virtual string PrefabName => "Front_attack";

    public virtual TriggerEvent AttackHits => TriggerEvent.AttackHits;

    /// <summary>The effect shown before the hit in previews.</summary>
    public virtual TriggerEvent AttackHitsSimulation => TriggerEvent.AttackHits;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var area = AreaFrom(input.targetSlot, caster, model);

        // In the AI's trials an earlier card may have left the caster facing off the track.
        if (area.Count == 0) return [];
        // area[0] gives the direction of flight from the caster's slot, so the check for an empty
        // area has to come first.
        return
        [
            .. InTheDark(
                new(0, 0),
                [new AttackRearCardEffectDA(PrefabName, caster.currentSlot!, model.mapData.GetNeighborDirection(caster.currentSlot!, area[0]))]),
            .. area.SelectMany(slot => GetDAOnSlots(input, slot, model)),
        ];
    }

    /// <summary>
    /// Smoke comes first and appears on an empty slot too; then each player hit gets one damage
    /// action.
    /// </summary>
    public virtual List<DisplayActionBase> GetDAOnSlots(UsingCardInput input, MapGridSlot slot, BattleModel model)
    {
        var caster = GetCaster(model, input);
        return
        [
            new CreateSmokeDA(slot.x, slot.y, AttackHits, triggerInMiddle: true),
            .. slot.GetPlayersOnSlot(model)
                .Where(player => player.IsHitBy(caster))
                .Select(player => new ReceiveDamageDA(player.playerIndex, GetDamage(input.casterIndex))),
        ];
    }

    /// <summary>
    /// Builds a new record at each call, so victims don't share one.
    /// </summary>
    public DamageData GetDamage(int casterIndex) => new(EDamageSourceType.Poison)
    {
        damageType = EDamageType.NormalDamage, originValue = Scaled(cardLevelExcel!.param1), casterIndex = casterIndex,
    };

    /// <summary>
    /// No target is chosen yet, so the area starts at the caster's own place.
    /// </summary>
    public override bool IsEffective(BattleModel model, PlayerBase caster) => HitsAnybody(model, caster.Place, caster);

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => HitsAnybody(model, input.targetSlot, GetCaster(model, input));

    private bool HitsAnybody(BattleModel model, MapSlotCoordinate start, PlayerBase caster) =>
        AreaFrom(start, caster, model).Exists(slot => slot.GetPlayersOnSlot(model).Exists(player => player.IsHitBy(caster)));

    /// <summary>
    /// Reads the caster's direction at the moment of the call, so turning the caster moves the
    /// area.
    /// </summary>
    private List<MapGridSlot> AreaFrom(MapSlotCoordinate start, PlayerBase caster, BattleModel model) =>
        MapDistanceComputer.GetAllowPosition(model.mapData, start, caster.currentDirection, GetArea());
}
