namespace ZarnGame.Battle;

/// <summary>Maps a walking direction to a figure's view: from the front (facing left) or from behind.</summary>
public static class StageDirections
{
    public static bool IsSeenFromFront(this EDirection direction) => direction is not (EDirection.Left or EDirection.Up);

    public static bool IsSeenMirrored(this EDirection direction) => direction is not (EDirection.Down or EDirection.Up);
}
