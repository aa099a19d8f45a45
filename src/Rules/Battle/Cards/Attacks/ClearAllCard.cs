/*
 * Counts the NPCs cleared from the area and turns the count into a single EnergyBuff for the
 * caster. GetEffects collects the clearing actions of each NPC, while GetForecast just empties the
 * slots. Both end in GainEnergy.
 */
namespace ZarnGame;

/// <summary>Sweeps the NPCs off an area; each makes the caster stronger for a while.</summary>
public class ClearAllCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var actions = new List<DisplayActionBase>();
        var cleared = 0;
        foreach (var slot in AreaAt(model, input))
        {
            // A null answer from OnNPCClear keeps the NPC out of the actions and the count alike.
            if (slot.slotNPC is not { hasRemoved: false } npc || npc.OnNPCClear(slot, model) is not { } clearing) continue;
            actions.AddRange(clearing);
            cleared++;
        }
        actions.AddRange(GainEnergy(cleared, model, input));
        return actions;
    }

    /// <summary>
    /// Writes to the slots of the model it gets, so callers need a model that may change.
    /// </summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var cleared = 0;
        foreach (var slot in AreaAt(model, input))
        {
            if (slot.slotNPC == null) continue;
            slot.slotNPC = null;
            cleared++;
        }
        return GainEnergy(cleared, model, input);
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) =>
        AreaAt(model, input).Exists(static slot => slot.slotNPC is { hasRemoved: false });

    private List<DisplayActionBase> GainEnergy(int cleared, BattleModel model, UsingCardInput input)
    {
        // Returns before the counter moves, so clearing nothing uses up no buff id.
        if (cleared == 0) return [];
        var (caster, numbers) = (GetCaster(model, input), cardLevelExcel!);
        // Skip one buff id: stored replays depend on this gap.
        caster.buffCarrier.GetNextCounter();
        // param3 is the cap: with param2 10 and param3 25, two NPCs give 20 and three give 25.
        var attack = Math.Min(cleared * (int)numbers.param2, (int)numbers.param3);
        return caster.buffCarrier.AddBuff(
            new EnergyBuff((int)numbers.param1, attack, 0, EBuffType.Energy, input.casterIndex, EBuffUtilityType.Positive), model);
    }
}
