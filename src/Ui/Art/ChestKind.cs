/*
 * Holds the fixed table of chest colourings. A chest is found by its exact, case-sensitive name,
 * and a name outside the table throws, so callers need no check for null.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The colours of a chest: its wood, its bands and its lock.</summary>
public sealed record ChestKind(string Name, SKColor Body, SKColor Band, SKColor Lock)
{
    /// <summary>
    /// Colours are opacity, red, green and blue, two hex digits each.
    /// </summary>
    public static readonly IReadOnlyList<ChestKind> All =
    [
        new("wood", new(0xFFB5713F), new(0xFF8C8FB8), new(0xFFFFC53D)),
        new("silver", new(0xFF8FA3D6), new(0xFFE4ECFF), new(0xFFFFC53D)),
        new("gold", new(0xFFFFB52E), new(0xFFFFF0B0), new(0xFFE2473F)),
        new("magic", new(0xFF8A4BE0), new(0xFFFFC53D), new(0xFF2CE0E8)),
        new("crown", new(0xFFE0447A), new(0xFFFFC53D), new(0xFFFFFFFF)),
    ];

    public static ChestKind Find(string name) =>
        All.FirstOrDefault(kind => kind.Name == name) ?? throw new ArgumentException($"there is no chest \"{name}\".");
}
