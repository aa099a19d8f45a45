/*
 * Charges the caster a share of life, then turns the target at once or asks the caster for a
 * direction. The forecast never asks and uses Turn everywhere.
 */
namespace ZarnGame;

/// <summary>Turns the target round; on a fork the caster says where to.</summary>
public class TurnRoundCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var directions = Directions(target);
        return
        [
            PayShareOfLife(GetCaster(model, input)),
            .. directions.Count == 2 ? Turn(target) : [new SelectDirectionDA(input.casterIndex, target.playerIndex, directions)],
        ];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        [PayShareOfLife(GetCaster(model, input)), .. Turn(model.players[input.targetPlayerIndex])];

    private static List<EDirection> Directions(PlayerBase target) => [.. target.currentSlot!.neighborSlot.Select(neighbor => neighbor.Key)];

    internal static List<DisplayActionBase> Turn(PlayerBase target)
    {
        // Getting the current direction back means there is no other way, and Turn then yields no
        // action.
        var back = target.currentSlot!.FirstDirectionExcept(target.currentDirection, otherwise: target.currentDirection);
        return back == target.currentDirection
            ? []
            : [new SetDirectionDA(target.playerIndex, back, isSkill: true, isClockwise: GameDefinitions.Instance.IS_CLOCKWISEMOVE)];
    }
}
