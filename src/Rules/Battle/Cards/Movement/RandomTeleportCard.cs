/*
 * Charges the caster a share of life and teleports the target. GetEffects follows the input's
 * random values, the first for the slot and the second for the facing; GetForecast draws its own
 * slot and uses the clock direction.
 */
namespace ZarnGame;

/// <summary>Sends the target to a far portal, or anywhere on boards without one.</summary>
public class RandomTeleportCard : AbstractZarnCardBase
{
    public override int getRandomRequireCount() => 2;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var candidates = Candidates(model, input);
        // The random value selects by position, so a fixed order is needed for the same value to
        // give the same slot.
        candidates.Sort(MapGridSlot.SlotOrder);
        var chosen = candidates.ChooseBy(input.randomValues[0]);
        return
        [
            PayShareOfLife(caster),
            Teleport(input.targetPlayerIndex, chosen, FacingAt(chosen, caster, model, () => input.randomValues[1])),
        ];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var chosen = RandomGenerator.GetRandomOneElementFromList(Candidates(model, input))!;
        return
        [
            PayShareOfLife(caster),
            Teleport(input.targetPlayerIndex, chosen, model.mapData.GetTargetDirection_WithClockwise(chosen, caster.currentClockDirection)),
        ];
    }

    private static List<MapGridSlot> Candidates(BattleModel model, UsingCardInput input)
    {
        // Portals farthest from the target slot win; without any, the free slots other than that
        // one are used.
        var portals = MapDistanceComputer.GetFarthestSpecificTile<MapSlotEffect_Portal>(model.mapData, input.targetSlot);
        return portals.Count > 0 ? portals : FreeSlotsBut(input.targetSlot, model);
    }
}
