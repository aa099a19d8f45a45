/*
 * Turns compass directions into one another by table, and into neighbouring cells by their digits.
 * The table methods answer Middle for Middle itself and for the two track directions, and From
 * adds offset (0, 0) for Middle, so a direction without a counterpart leads back to the same cell.
 */
namespace ZarnGame;

public static class EDirectionExtension
{
    /// <summary>
    /// Applying it twice gives the compass direction back.
    /// </summary>
    public static EDirection GetOppositeDirection(this EDirection direction) => direction switch
    {
        EDirection.Down => EDirection.Up,
        EDirection.Left => EDirection.Right,
        EDirection.Right => EDirection.Left,
        EDirection.Up => EDirection.Down,
        _ => EDirection.Middle,
    };

    /// <summary>
    /// A quarter turn clockwise: four applications from Up run through Right, Down and Left back to
    /// Up.
    /// </summary>
    public static EDirection GetRightHandSideDirection(this EDirection facing) => facing switch
    {
        EDirection.Down => EDirection.Left,
        EDirection.Left => EDirection.Up,
        EDirection.Right => EDirection.Down,
        EDirection.Up => EDirection.Right,
        _ => EDirection.Middle,
    };

    /// <summary>
    /// Mirrors on a diagonal, not on the horizontal axis: offset (x, y) becomes (-y, -x), so Down
    /// (0, -1) becomes Right (1, 0) and Left (-1, 0) becomes Up (0, 1).
    /// </summary>
    public static EDirection GetHorizonMirrorDirection(this EDirection direction) => direction switch
    {
        EDirection.Down => EDirection.Right,
        EDirection.Left => EDirection.Up,
        EDirection.Right => EDirection.Down,
        EDirection.Up => EDirection.Left,
        _ => EDirection.Middle,
    };

    /// <summary>The cell next to this one in a compass direction.</summary>
    public static MapSlotCoordinate From(this EDirection direction, MapSlotCoordinate cell) =>
        new(cell.x + (int)direction % 10 - 2, cell.y + (int)direction / 10 - 2);
}
