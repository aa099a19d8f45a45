/*
 * Gathers the possible slots, lets Arrival settle the end and the facing, and then builds the
 * flight: effects at both places, the target player vanishing and the same player shown at the
 * end. Exhaust is added last if param2 or param3 is above zero.
 */
namespace ZarnGame;

/// <summary>Flies its user to a far wonder.</summary>
public class WonderTripCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var (target, candidates) = (input.targetPlayerIndex, Candidates(model, input));
        var (end, facing) = Arrival(candidates[^1], candidates, caster, model, input);
        return
        [
            end.ShowEffect("TargetTrip"),
            caster.currentSlot!.ShowEffect("Airplane_in", waitsForTrigger: true),
            Vanish(target, caster, afterWaitTime: 0.8f),
            end.ShowEffect("Airplane_out", waitsForTrigger: true),
            new ShowToPosDA(target, end.x, end.y, facing, isSkill: false, shouldShowDest: true, specialEffName: ""),
            .. cardLevelExcel!.param2 > 0 || cardLevelExcel.param3 > 0 ? Exhaust(caster, model) : [],
        ];
    }

    private static List<MapGridSlot> Candidates(BattleModel model, UsingCardInput input)
    {
        // Boards without a wonder fall back to the free slots other than the target slot, so the
        // trip still has somewhere to go.
        var wonders = MapDistanceComputer.GetNearestSpecificTileSort<MapSlotEffect_Wonder>(model.mapData, input.targetSlot);
        return wonders.Count > 0 ? wonders : FreeSlotsBut(input.targetSlot, model);
    }

    /// <summary>On boards without a ring the slot is chosen at random too.</summary>
    private static (MapGridSlot end, EDirection facing) Arrival(
        MapGridSlot end, List<MapGridSlot> candidates, PlayerBase caster, BattleModel model, UsingCardInput input)
    {
        if (!GameDefinitions.Instance.IS_CLOCKWISEMOVE)
        {
            // Sorting first makes the choice depend on the random value alone and not on the order
            // in which the candidates were gathered. It reorders the caller's list in place.
            candidates.Sort(MapGridSlot.SlotOrder);
            end = candidates.ChooseBy(input.randomValues[0]);
        }
        // The second random value is passed as a function, so it is read only if FacingAt asks for
        // it.
        return (end, FacingAt(end, caster, model, () => input.randomValues[1]));
    }
}
