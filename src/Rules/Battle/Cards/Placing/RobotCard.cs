/*
 * Computes the slots in front of the target in the caster's direction and turns them into one
 * group action that clears NPCs and drives the robot from slot to slot. The effect, the forecast
 * and the check for usefulness all start from Walk, so they agree on the path.
 */
namespace ZarnGame;

/// <summary>A robot walks along and clears the NPCs away.</summary>
public class RobotCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var walk = Walk(model, input);
        // The lines below read the first and last slot, which an empty walk doesn't have.
        if (walk.Count == 0) return [];

        var robot = GameDefinitions.Instance.Robot;
        var actions = new List<DisplayActionBase>();
        for (var i = 0; i < walk.Count; i++)
        {
            if (walk[i].slotNPC is { } npc) actions.Add(new NPCRemoveDA(walk[i].x, walk[i].y, npc.npcID, ENPCRemoveMethod.Clear));
            // The slot is cleared before the robot drives on, and the last slot has no drive:
            // three slots give two drives.
            if (i + 1 < walk.Count) actions.Add(Drive(robot, walk[i], walk[i + 1], playerIndex: -1));
        }
        actions.Add(walk[^1].ShowEffect("Teleport"));
        return [new RobotWalkGroupDA(walk[0].x, walk[0].y, robot, actions)];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => Walk(model, input).Exists(static slot => slot.slotNPC != null);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => [.. Walk(model, input)
        .Where(static slot => slot.slotNPC != null)
        .Select(static slot => new NPCRemoveDA(slot.x, slot.y, slot.slotNPC!.npcID, ENPCRemoveMethod.Clear))];

    /// <summary>From the slot after the target on.</summary>
    private List<MapGridSlot> Walk(BattleModel model, UsingCardInput input) => MapDistanceComputer.GetAllowPosition_Front(
        model.mapData, input.targetSlot, GetCaster(model, input).currentDirection, GetArea(), includeSelf: false);
}
