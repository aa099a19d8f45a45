namespace ZarnGame.Ui;

/// <summary>Where a bubble goes, seen from what it explains.</summary>
public enum EShowDirection
{
    /// <summary>Into the target's own place, as wide as the target.</summary>
    CopyTarget = 0,

    /// <summary>To the side that has more room.</summary>
    Horizon = 1,
    Vertical = 2,
    Up = 3,
    Down = 4,
    Left = 5,
    Right = 6,
}
