/*
 * Registers three readers with a template library's values, so that text in a template becomes a
 * text style, a colour or a sprite. AddTo hands them over, and the readers run later, when a value
 * of their type is read. Text that the style and colour readers can't use ends in a
 * FormatException.
 */
using System.Globalization;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>Teaches templates the words of the look: text styles, colours by name and sprites.</summary>
public static class KitValues
{
    private static readonly Dictionary<string, SKColor> Colors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["ink"] = Palette.Ink,
        ["text"] = Palette.Text,
        ["body"] = Palette.Body,
        ["hint"] = Palette.Hint,
        ["lilac"] = Palette.Lilac,
        ["mist"] = Palette.Mist,
        ["own"] = Palette.Own,
        ["enemy"] = Palette.Enemy,
        ["good"] = Palette.Good,
        ["bad"] = Palette.Bad,
        ["gold"] = Palette.Gold,
        ["mana"] = Palette.Mana,
    };

    public static void AddTo(TextValues values)
    {
        values.Add(ReadStyle);
        values.Add(ReadColor);
        values.Add(GameSprites.Get);
    }

    /// <summary>A style's name, and a size where it differs: "heading", "heading 28".</summary>
    private static TextStyle ReadStyle(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        try
        {
            var style = TextStyles.Get(words[0]);
            return words.Length == 1 ? style : style with { Size = float.Parse(words[1], CultureInfo.InvariantCulture) };
        }
        catch (ArgumentException fault)
        {
            // An ArgumentException becomes the FormatException that float.Parse throws for a bad
            // size, so callers meet one kind of fault.
            throw new FormatException(fault.Message);
        }
    }

    /// <summary>
    /// Names are tried first, in any case, so "Gold" gives Palette.Gold; other text goes to
    /// TextColor.
    /// </summary>
    private static SKColor ReadColor(string text) => Colors.TryGetValue(text, out var named) || TextColor.TryParse(text, out named)
        ? named
        : throw new FormatException($"there is no colour \"{text}\"");
}
