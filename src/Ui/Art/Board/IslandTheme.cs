using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The colours of an island, and what grows on it.</summary>
public sealed record IslandTheme
{
    /// <summary>The green island that the game begins on.</summary>
    public static readonly IslandTheme Meadow = new();

    /// <summary>The turf from its far left to its near right.</summary>
    public IReadOnlyList<SKColor> Turf { get; init; } = [new(0xFFB4EE93), new(0xFF82D98C), new(0xFF5CC08E)];

    /// <summary>The turf's thick edge where it hangs over.</summary>
    public SKColor Edge { get; init; } = new(0xFF44A97F);

    public SKColor Earth { get; init; } = new(0xFFC9856A);

    public SKColor Rock { get; init; } = new(0xFF905A8D);

    /// <summary>The sand under the slots.</summary>
    public SKColor Road { get; init; } = new(0xFFE7C9A4);

    /// <summary>Names of tall things for the island's far side and open places.</summary>
    public IReadOnlyList<string> Tall { get; init; } = ["Tree", "Maple", "Pine", "Blossom"];

    /// <summary>Names of things that may stand anywhere.</summary>
    public IReadOnlyList<string> Low { get; init; } = ["Bush", "Bush", "GoldBush", "RoseBush"];

    /// <summary>Flowers in the turf.</summary>
    public IReadOnlyList<SKColor> Flowers { get; init; } = [Palette.White, new(0xFFFFE36B), new(0xFFFF9FC4)];

    /// <summary>A pond in the middle instead of the paved round.</summary>
    public bool HasPond { get; init; }

    public SKColor Water { get; init; } = new(0xFF4FC3EA);
}
