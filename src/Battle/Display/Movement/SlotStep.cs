using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The way of something from one slot to the next. Its time shrinks with the battle's speed.</summary>
public readonly struct SlotStep(int startX, int startY, int endX, int endY)
{
    public readonly Vector3 Start = BattleDisplayUtilities.getPositionByGridSlot(startX, startY);
    public readonly Vector3 End = BattleDisplayUtilities.getPositionByGridSlot(endX, endY);

    public Vector3 At(float share) => Vector3.Lerp(Start, End, share);

    /// <summary>In an arc: a jump or a throw.</summary>
    /// <param name="height">How high it is in the middle of the way.</param>
    public Vector3 At(float share, float height) => Arc(Start, End, height, share);

    public static Vector3 Arc(Vector3 from, Vector3 to, float height, float share) =>
        Vector3.Lerp(from, to, share) + new Vector3(0, 4 * height * share * (1 - share), 0);

    /// <summary>The direction from the first slot to the second, if they are neighbours.</summary>
    public static EDirection DirectionOf(ClientBattleControllerBase controller, int startX, int startY, int endX, int endY)
    {
        foreach (var (direction, next) in controller.runtimeModel.mapData.getSlot(startX, startY)?.neighborSlot ?? [])
            if (next.x == endX && next.y == endY) return direction;
        return EDirection.Middle;
    }

    /// <summary>A routine that places the thing in every frame until it has arrived.</summary>
    /// <param name="place">Gets how much of the way is behind it, from 0 to 1.</param>
    public static IEnumerator Run(float seconds, Action<float> place)
    {
        var duration = seconds / ClientBattleControllerBase.BattleAnimSpeed;
        for (var start = Clock.GameTime; Clock.GameTime < start + duration;)
        {
            place((float)((Clock.GameTime - start) / duration));
            yield return null;
        }
        place(1);
    }

    /// <summary>Like <see cref="Run"/>, for previews.</summary>
    public static async Task RunAsync(float seconds, Action<float> place, CancellationToken cancel)
    {
        for (var steps = Run(seconds, place); steps.MoveNext();) await Delay.NextFrame(cancel);
    }
}
