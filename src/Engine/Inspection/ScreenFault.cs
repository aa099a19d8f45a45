namespace Engine;

[Flags]
public enum ScreenFaultKind
{
    None = 0,

    /// <summary>A text shows "{p1}" or "{0}".</summary>
    Placeholder = 1 << 0,
    RawTag = 1 << 1,
    Untranslated = 1 << 2,
    MissingGlyph = 1 << 3,

    /// <summary>A text loses lines, or a mask or the window's edge cuts through it.</summary>
    TextCutOff = 1 << 4,
    TextOverflow = 1 << 5,
    TextTooSmall = 1 << 6,
    ControlOutside = 1 << 7,
    ControlCovered = 1 << 8,
    MissingSprite = 1 << 9,
    WhiteSquare = 1 << 10,
    Unpainted = 1 << 11,

    /// <summary>Something invisible takes the clicks of a control under it; see <see cref="Graphic.Blocks"/>.</summary>
    InvisibleCover = 1 << 12,
    All = (1 << 13) - 1,
}

/// <summary>Something on the screen that a player would take for a bug.</summary>
/// <param name="Path">The path of the object at fault; empty for the window itself.</param>
public sealed record ScreenFault(ScreenFaultKind Kind, string Path, string Detail)
{
    public override string ToString() => $"{Kind} at {(Path == "" ? "the window" : Path)}: {Detail}";
}
