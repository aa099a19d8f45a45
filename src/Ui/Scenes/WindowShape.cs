namespace ZarnGame.Ui;

/// <summary>A shape of window that every screen must fit, with its width at a height of 1080.</summary>
public sealed record WindowShape(string Name, int Width)
{
    public const int Height = 1080;

    public static WindowShape Usual { get; } = new("16:9", 1920);

    public static WindowShape Narrow { get; } = new("4:3", 1440);

    public static WindowShape Wide { get; } = new("21:9", 2520);

    public static IReadOnlyList<WindowShape> All { get; } = [Usual, Narrow, Wide];
}
