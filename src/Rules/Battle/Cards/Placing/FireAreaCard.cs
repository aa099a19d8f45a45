/*
 * Places the fire that a subclass creates on every marked slot. GetEffects and IsEffectiveAt share
 * GetMarkedSlots, so the card is effective exactly when something would burn.
 */
namespace ZarnGame;

/// <summary>Sets the free slots of an area on fire.</summary>
public abstract class FireAreaCard : AbstractZarnCardBase
{
    protected abstract NPCBase NewFire(UsingCardInput input);

    /// <summary>
    /// Only the exact portal type is refused; a slot without an effect can burn.
    /// </summary>
    protected virtual bool CanBurn(MapSlotEffectBase? effect) => effect?.GetType() != typeof(MapSlotEffect_Portal);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        // One fire object is handed to all the create actions.
        var fire = Named(NewFire(input));
        return [.. GetMarkedSlots(model, input).Select(slot => new CreateNPCAtPosDA(slot.GetCoordinate(), fire, input.casterIndex, level: 1))];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => GetMarkedSlots(model, input).Count > 0;

    public override List<MapGridSlot> GetMarkedSlots(BattleModel model, UsingCardInput input) => AreaAt(model, input)
        .FindAll(slot => slot.slotNPC == null && slot.GetPlayerOnSlot(model) == null && CanBurn(slot.SlotEffect));
}
