/*
 * Creates one ball per victim in the constructor, each at its victim's place, and moves them all
 * along arcs to one common target. Fly runs this as a coroutine and FlyAsync as a cancellable
 * task; both hand Place to SlotStep, which feeds it the share of the way, and then call Remove. An
 * instance serves a single flight, since no later call creates balls again.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Balls of life that fly from players to whoever drains them.</summary>
public sealed class DrainFlight
{
    private const float MOVE_TIME = 0.3f;

    /// <summary>The height of the balls' way.</summary>
    private const float y_perSlot = 20;

    private readonly List<(SceneObject Ball, Vector3 Start)> flights = [];
    private readonly Vector3 target;
    /// <summary>
    /// Counts victims, not balls: if the ball for index 1 of 3 can't be created, flights holds two,
    /// yet the last ball still has index 2 and must be removed.
    /// </summary>
    private readonly int count;

    public DrainFlight(ClientBattleControllerBase controller, IReadOnlyList<int> victims, Vector3 target)
    {
        this.target = target;
        count = victims.Count;
        foreach (var (index, player) in victims.Index())
            if (DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(Name, null, null, index) is { } ball)
                flights.Add((ball, controller.PlaceOf(player)));
        Place(0);
    }

    private static string Name => GameDefinitions.Instance.VampBall;

    public IEnumerator Fly()
    {
        yield return SlotStep.Run(MOVE_TIME, Place);
        Remove();
    }

    /// <summary>The same in a preview; the balls go as soon as it is cancelled.</summary>
    public async Task FlyAsync(CancellationToken cancel)
    {
        try
        {
            await Task.WhenAll(flights.Select(static flight => PreviewTint.Apply(flight.Ball)));
            await SlotStep.RunAsync(MOVE_TIME, Place, cancel);
        }
        finally
        {
            Remove();
        }
    }

    private void Place(float share)
    {
        foreach (var (ball, start) in flights) ball.Transform.Position = SlotStep.Arc(start, target, y_perSlot, share);
    }

    private void Remove()
    {
        for (var index = 0; index < count; index++) DisplayerHandler.Instance.DestroyWalkingAnimationByNameAndIndex(Name, index);
    }
}
