/*
 * Draws free slots from the card's area and builds a group action that places an NPC on each.
 * GetEffects returns the list of InnerFunction as it is, while GetForecast flattens the same kind
 * of result into single actions. Subclasses give the NPC through GetTargetNPC and can add effects
 * at the caster and at each slot.
 */
namespace ZarnGame;

/// <summary>Scatters NPCs over the free slots of its area.</summary>
public abstract class RandomPutKNPCCard : AbstractZarnCardBase
{
    public override int getRandomRequireCount() => 1;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => InnerFunction(model, input);

    /// <summary>
    /// OfType drops the caster's effects; the two SelectMany steps then open the group and each
    /// slot's own group, so the slot effects and creations come out as one flat list.
    /// </summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        [.. InnerFunction(model, input).OfType<CreateNPC_GroupDA>().SelectMany(group => group.subActions).SelectMany(single => single.subActions)];

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => GetMarkedSlots(model, input).Count > 0;

    /// <summary>
    /// FindAll makes a new list, so InnerFunction can sort the result in place without touching the
    /// list of the base class.
    /// </summary>
    public override List<MapGridSlot> GetMarkedSlots(BattleModel model, UsingCardInput input) =>
        base.GetMarkedSlots(model, input).FindAll(slot => slot.AllowsCards && slot.slotNPC == null && slot.GetPlayerOnSlot(model) == null);

    protected virtual List<DisplayActionBase> InnerFunction(BattleModel model, UsingCardInput input)
    {
        var value = input.randomValues.Count > 1 ? input.randomValues[0] : RandomGenerator.nextDouble(0, 1);
        var random = new SeededRandom((int)(value * LARGE_PRIME));
        var candidates = GetMarkedSlots(model, input);
        // The candidates need a fixed order, or the same seed could lead to different slots.
        candidates.Sort(MapGridSlot.SlotOrder);
        var chosen = RandomGenerator.GetRandomNElementsFromList(candidates, (int)cardLevelExcel!.param1, forceToN: true, random);

        var placements = new List<DisplayActionBase>();
        foreach (var slot in chosen)
            if (GetTargetNPC(model, input) is { } npc)
                placements.Add(new CreateNPC_Single_GroupDA(
                [
                    .. GetPutNPCEffect(model, slot),
                    new CreateNPCAtPosDA(slot.GetCoordinate(), npc, input.casterIndex, cardLevelExcel.cardLevel),
                ]));
        return [.. GetCastesrEffect(model, GetCaster(model, input)), new CreateNPC_GroupDA(placements)];
    }

    protected virtual List<DisplayActionBase> GetCastesrEffect(BattleModel model, PlayerBase caster) => [];

    protected virtual List<DisplayActionBase> GetPutNPCEffect(BattleModel model, MapGridSlot slot) => [];

    /// <returns>null to skip the slot.</returns>
    protected abstract NPCBase? GetTargetNPC(BattleModel model, UsingCardInput input);
}
