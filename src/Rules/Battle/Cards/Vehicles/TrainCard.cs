/*
 * Builds the whole ride as one list, which play and forecast share. The caster boards first, then
 * the train drives the route slot by slot and collects the players standing there, and at the end
 * each passenger reappears on the last slot. The passengers list links the two halves: whoever
 * vanishes is entered in it, and so is shown again.
 */
namespace ZarnGame;

/// <summary>Picks up every player it passes and drops them all at its end.</summary>
public class TrainCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var train = GameDefinitions.Instance.Train;
        var passengers = new List<PlayerBase>();
        var actions = new List<DisplayActionBase> { new ZephineActiveSkillDA(caster.playerIndex, train, null, 0) };
        CollectAndDisappearOnePlayer(actions, passengers, caster);

        var route = MapDistanceComputer.GetAllowPosition(model.mapData, input.targetSlot, caster.currentDirection, GetArea());
        // Stops one short of the end, because each drive needs a next slot. A route of four slots
        // gives three drives and searches the first three; players already on the last slot stay
        // as they are.
        for (var i = 0; i < route.Count - 1; i++)
        {
            foreach (var player in route[i].GetPlayersOnSlot(model)) CollectAndDisappearOnePlayer(actions, passengers, player);
            actions.Add(Drive(train, route[i], route[i + 1], playerIndex: -1));
        }

        // The route needs at least one slot, or this index throws.
        var end = route[^1];
        foreach (var passenger in passengers)
        {
            // Each passenger keeps their own clock direction, so two of them may face different
            // ways on the same slot.
            var facing = model.mapData.GetTargetDirection_WithClockwise(end, passenger.currentClockDirection);
            actions.Add(new ShowToPosDA(passenger.playerIndex, end.x, end.y, facing, isSkill: false, shouldShowDest: true, specialEffName: ""));
        }
        actions.Add(new WalkingAnimationRemoveDA(train, 0));
        return actions;
    }

    private static void CollectAndDisappearOnePlayer(List<DisplayActionBase> actions, List<PlayerBase> passengers, PlayerBase player)
    {
        // The caster is already aboard and may also stand on the route; without this test they
        // would vanish and reappear twice.
        if (passengers.Contains(player)) return;
        passengers.Add(player);
        actions.Add(Vanish(player.playerIndex, player));
    }
}
