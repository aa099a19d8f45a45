using System.Globalization;
using System.Text;

namespace ZarnGame;

/// <summary>Checks of texts that players type.</summary>
public static class TypedText
{
    /// <summary>Characters that count as letters or symbols, but are drawn as nothing: fillers of Hangul, and the Braille pattern without dots.</summary>
    private const string BlankLetters = "\u115F\u1160\u3164\uFFA0\u2800";

    /// <summary>
    /// Whether a reader sees anything of the text. Joiners and other characters without width may stand inside a name, as some scripts
    /// and emojis need them, but they don't make one.
    /// </summary>
    public static bool IsVisible([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] string? text) => text?.EnumerateRunes().Any(IsVisible) == true;

    private static bool IsVisible(Rune character) => Rune.GetUnicodeCategory(character) switch
    {
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.OtherNotAssigned => false,
        UnicodeCategory.SpaceSeparator or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator => false,
        UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark => false,
        _ => !character.IsBmp || !BlankLetters.Contains((char)character.Value),
    };
}
