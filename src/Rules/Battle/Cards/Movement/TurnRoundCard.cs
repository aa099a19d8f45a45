namespace ZarnGame;

/// <summary>Turns the target round; on a fork the caster says where to.</summary>
public class TurnRoundCard : AbstractZarnCardBase
{
    public override List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input)
    {
        var actions = base.useThisCard(controller, input);
        var target = controller.dataModel.players[input.targetPlayerIndex];
        var directions = Directions(target);
        if (directions.Count != 2)
            controller.EnqueueDisplayAction(new SelectDirectionDA(input.casterIndex, target.playerIndex, directions));
        return actions;
    }

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        return [PayShareOfLife(GetCaster(model, input)), .. Directions(target).Count == 2 ? Turn(target) : []];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        [PayShareOfLife(GetCaster(model, input)), .. Turn(model.players[input.targetPlayerIndex])];

    private static List<EDirection> Directions(PlayerBase target) => [.. target.currentSlot!.neighborSlot.Select(neighbor => neighbor.Key)];

    internal static List<DisplayActionBase> Turn(PlayerBase target)
    {
        var back = target.currentSlot!.FirstDirectionExcept(target.currentDirection, otherwise: target.currentDirection);
        return back == target.currentDirection
            ? []
            : [new SetDirectionDA(target.playerIndex, back, isSkill: true, isClockwise: GameDefinitions.Instance.IS_CLOCKWISEMOVE)];
    }
}
