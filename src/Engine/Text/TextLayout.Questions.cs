using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>What can be asked of a laid out text besides its size.</summary>
public sealed partial class TextLayout
{
    /// <summary>The box around all lines, without outline and shadow.</summary>
    public SKRect LineArea
    {
        get
        {
            var area = SKRect.Empty;
            foreach (ref readonly var line in Lines)
            {
                var box = new SKRect(line.X, line.Top, line.X + line.Width, line.Top + line.Height);
                area = area.IsEmpty ? box : SKRect.Union(area, box);
            }
            return area;
        }
    }

    /// <summary>All that is drawn: the lines, with room for letters that lean out, outline and shadow.</summary>
    public SKRect DrawnArea
    {
        get
        {
            var area = LineArea;
            var around = (style.Outline + 0.25f) * Size;
            area.Inflate(around, around);
            var shadow = area;
            shadow.Offset(style.ShadowRight * Size, style.Shadow * Size);
            return SKRect.Union(area, shadow);
        }
    }

    /// <summary>The box around a character; empty when the character is not shown.</summary>
    public SKRect BoxOf(int character)
    {
        foreach (ref readonly var letter in Letters)
        {
            if (character >= letter.Start && character < letter.Start + letter.Length) return BoxOf(letter);
        }
        return SKRect.Empty;
    }

    /// <summary>The caret's rectangle before a character or after the last: a line's height, no width.</summary>
    public SKRect CaretAt(int character)
    {
        var line = lines[0];
        foreach (ref readonly var candidate in Lines)
        {
            if (candidate.Start <= character) line = candidate;
        }
        var x = line.X;
        foreach (ref readonly var letter in Letters)
        {
            if (letter.Start < line.Start || letter.Start >= line.End) continue;
            if (letter.Start < character || letter.Start == line.Start) x = letter.At(Math.Clamp((character - letter.Start) / (float)letter.Length, 0, 1));
        }
        return new SKRect(x, line.Top, x, line.Top + line.Height);
    }

    /// <summary>Whether the writing at a caret runs from right to left.</summary>
    public bool RunsLeftBefore(int character) => levels is not null && levels[Math.Clamp(character - 1, 0, levels.Length - 1)] == 1;

    /// <summary>The index of the character before which a click at this point puts the caret.</summary>
    public int CaretFrom(float x, float y)
    {
        var line = 0;
        while (line < lines.Length - 1 && y >= lines[line].Top + lines[line].Height) line++;
        var nearest = float.PositiveInfinity;
        var caret = lines[line].End;
        foreach (ref readonly var letter in Letters)
        {
            if (letter.Line != line) continue;
            var distance = Math.Max(letter.X - x, x - letter.X - letter.Width);
            if (distance >= nearest) continue;
            nearest = distance;
            caret = x < letter.X + (letter.Width / 2) == letter.RunsLeft ? letter.Start + letter.Length : letter.Start;
        }
        return caret;
    }

    /// <summary>The name of the link at a point, or <c>null</c>.</summary>
    public string? LinkAt(float x, float y)
    {
        foreach (ref readonly var letter in Letters)
        {
            if (LinkOf(letter) is { } link && BoxOf(letter).Contains(x, y)) return link;
        }
        return null;
    }

    /// <summary>The text between the tags of a link.</summary>
    public string TextOfLink(string link)
    {
        var start = -1;
        foreach (ref readonly var letter in Letters)
        {
            if (LinkOf(letter) == link)
            {
                if (start < 0) start = letter.Start;
            }
            else if (start >= 0) return Text[start..letter.Start];
        }
        return start < 0 ? "" : Text[start..VisibleCharacters];
    }

    /// <summary>The first character that no font has, or <c>null</c>.</summary>
    public Rune? FindMissingGlyph()
    {
        foreach (var glyph in glyphs)
        {
            if (glyph.Id == 0 && Rune.TryGetRuneAt(Text, glyph.Start, out var character) && !Rune.IsControl(character)) return character;
        }
        return null;
    }

    private string? LinkOf(in TextLetter letter) => tagged.Spans[tagged.SpanOf(letter.Start)].Link;

    internal SKRect BoxOf(in TextLetter letter)
    {
        ref readonly var line = ref lines[letter.Line];
        return new SKRect(letter.X, line.Top, letter.X + letter.Width, line.Top + line.Height);
    }
}
