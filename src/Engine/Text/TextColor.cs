/*
 * Turns a written colour into an SKColor: TryParse reads a # with 6 or 8 digits itself and looks
 * anything else up in a table of names.
 */
using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>Colours written as text: a name, or # with 6 hex digits, or with 8 when the last two say how opaque.</summary>
public static class TextColor
{
    /// <summary>
    /// The comparer ignores case, and it must also support lookup by span, or TryParse would throw.
    /// </summary>
    private static readonly Dictionary<string, SKColor> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["aqua"] = new(0xFF00FFFF),
        ["black"] = new(0xFF000000),
        ["blue"] = new(0xFF0000FF),
        ["brown"] = new(0xFFA52A2A),
        ["cyan"] = new(0xFF00FFFF),
        ["darkblue"] = new(0xFF0000A0),
        ["fuchsia"] = new(0xFFFF00FF),
        ["gray"] = new(0xFF808080),
        ["green"] = new(0xFF008000),
        ["grey"] = new(0xFF808080),
        ["lightblue"] = new(0xFFADD8E6),
        ["lime"] = new(0xFF00FF00),
        ["magenta"] = new(0xFFFF00FF),
        ["maroon"] = new(0xFF800000),
        ["navy"] = new(0xFF000080),
        ["olive"] = new(0xFF808000),
        ["orange"] = new(0xFFFFA500),
        ["purple"] = new(0xFF800080),
        ["red"] = new(0xFFFF0000),
        ["silver"] = new(0xFFC0C0C0),
        ["teal"] = new(0xFF008080),
        ["white"] = new(0xFFFFFFFF),
        ["yellow"] = new(0xFFFFFF00),
    };

    public static bool TryParse(ReadOnlySpan<char> text, out SKColor color)
    {
        if (text.Length is 7 or 9 && text[0] == '#')
        {
            color = default;
            if (!uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)) return false;
            // SKColor wants alpha on top, but the text has it last: #FF000080 is shifted to
            // 0x00FF0000 and 0x80000000, together 0x80FF0000.
            color = new SKColor(text.Length == 7 ? 0xFF000000 | value : (value >> 8) | (value << 24));
            return true;
        }
        // Texts of another shape, the empty one too, fail here unless they are a name; no string
        // is made for the lookup.
        return Names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out color);
    }
}
