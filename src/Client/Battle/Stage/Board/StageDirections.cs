namespace ZarnGame;

/// <summary>How somebody who walks a way is seen. Pictures show him from the front, on his way to the left, or from behind.</summary>
public static class StageDirections
{
    public static bool IsSeenFromFront(this EDirection direction) => direction is not (EDirection.Left or EDirection.Up);

    public static bool IsSeenMirrored(this EDirection direction) => direction is not (EDirection.Down or EDirection.Up);
}
