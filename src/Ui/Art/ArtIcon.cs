using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Names an icon as art data writes it: <c>rocket</c> is a colour icon, <c>wolf-trap#C9D3F2</c> a one-colour sign
/// in that colour, <c>@coin</c> one of the game's own signs.
/// </summary>
public readonly record struct ArtIcon(string Name, SKColor? Color = null)
{
    public static implicit operator ArtIcon(string text) => Parse(text);

    public static ArtIcon Parse(string text)
    {
        var mark = text.IndexOf('#');
        if (mark < 0) return new(text);
        return SKColor.TryParse(text[mark..], out var color)
            ? new(text[..mark], color)
            : throw new FormatException($"\"{text[mark..]}\" in \"{text}\" is no colour.");
    }

    /// <summary>The sign of the game's own that this names, if it names one.</summary>
    public Currency? Currency =>
        Name.StartsWith('@') && Enum.TryParse<Currency>(Name.AsSpan(1), ignoreCase: true, out var currency) ? currency : null;

    public bool Exists => Name.StartsWith('@') ? Currency != null : Color == null ? IconLibrary.HasColored(Name) : IconLibrary.HasSign(Name);

    public override string ToString() => Color is { } color ? $"{Name}#{(uint)color & 0xFFFFFF:X6}" : Name;

    /// <summary>The bare icon in a square around the centre, without outline and shading.</summary>
    public void Draw(SKCanvas canvas, float x, float y, float size)
    {
        if (Currency is { } currency) canvas.DrawCurrency(currency, x, y, size);
        else if (Color is { } color) IconLibrary.DrawSign(canvas, Name, x, y, size, color);
        else IconLibrary.DrawColored(canvas, Name, x, y, size);
    }
}
