namespace ZarnGame;

/// <summary>
/// Compass directions of the board, and the two directions round the track. A compass value's digits are its grid offset: (value % 10 - 2, value / 10 -
/// 2).
/// </summary>
public enum EDirection
{
    Down = 12,
    Left = 21,
    /// <summary>No direction.</summary>
    Middle = 22,
    Right = 23,
    Up = 32,
    Clockwise = 51,
    Counterclockwise = 52,
}
