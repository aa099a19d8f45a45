/*
 * Creates a ball for each entry of from_player, moves them all to to_player's place in one shared
 * timed step, then removes them and runs the sub-actions, after which the action finishes. A ball
 * is known by its name and its position in from_player, so creating and removing must count the
 * same way.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Life is drained: a ball flies from each victim to the one who gets it.</summary>
public class AbsorbEffectDAHandler : ClientDAHandlerBase<AbsorbEffectDA>
{
    private const float MOVE_TIME = 0.3f;

    /// <summary>The height of the balls' way.</summary>
    private const float y_perSlot = 20;

    protected override IEnumerator ExecuteDAInternal(AbsorbEffectDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        var name = GameDefinitions.Instance.VampBall;
        var target = PlaceOf(action.to_player);
        // Start and target are read once, before the flight, so a token that moves meanwhile
        // doesn't bend the way.
        List<(SceneObject Ball, Vector3 Start)> flights = [];
        foreach (var (index, player) in action.from_player.Index())
            if (DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(name, null, null, index) is { } ball) flights.Add((ball, PlaceOf(player)));
        yield return SlotStep.Run(MOVE_TIME, share =>
        {
            foreach (var (ball, start) in flights) ball.Transform.Position = GetEffectPos(start, target, share);
        });
        // Goes by the number of victims, not of flights, because a ball that couldn't be made
        // leaves a gap in the indices.
        for (var index = 0; index < action.from_player.Count; index++) DisplayerHandler.Instance.DestroyWalkingAnimationByNameAndIndex(name, index);
        SequentiallyExecuteAllSubDA(() => FinishHandler(action));

        Vector3 PlaceOf(int player) => controller.runtimeModel.players[player].currentSlot is { } slot
            ? BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y)
            : controller.FindCharacter(player, this).Transform.Position;
    }

    /// <summary>
    /// The added height is 0 at both ends and greatest halfway: 4 * 20 * 0.5 * 0.5 = 20. At a share
    /// of 0.25 it is 15.
    /// </summary>
    private static Vector3 GetEffectPos(Vector3 start, Vector3 end, float share) =>
        Vector3.Lerp(start, end, share) + new Vector3(0, 4 * y_perSlot * share * (1 - share), 0);
}
