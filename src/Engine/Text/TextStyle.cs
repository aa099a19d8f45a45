using SkiaSharp;

namespace Engine;

/// <summary>
/// How letters look. All lengths but the size are shares of the size, so a style keeps its look at every size.
/// </summary>
public sealed record TextStyle
{
    /// <summary>A family of the <see cref="FontLibrary"/>; an unknown one means its first.</summary>
    public string Font { get; init; } = "";

    public int Weight { get; init; } = 500;

    public float Size { get; init; } = 26;

    public SKColor Color { get; init; } = SKColors.White;

    /// <summary>When set, letters run from <see cref="Color"/> at their top to this at the base line.</summary>
    public SKColor? BottomColor { get; init; }

    /// <summary>Thickness of the line around the letters, outside of them.</summary>
    public float Outline { get; init; }

    public SKColor OutlineColor { get; init; } = SKColors.Black;

    /// <summary>How far the outlined letters are drawn again below, in <see cref="ShadowColor"/>.</summary>
    public float Shadow { get; init; }

    public float ShadowRight { get; init; }

    public SKColor ShadowColor { get; init; } = SKColors.Black;

    public float LetterSpacing { get; init; }

    /// <summary>From one base line to the next; 0 takes the font's own.</summary>
    public float LineHeight { get; init; }
}
