/*
 * Finds a device font for a code point in three steps: faces handed out before, then the match of
 * Skia's font manager, then font files in the given folders. FaceWith takes these steps and
 * remembers each new face, so that later characters can reuse it. The folder files are opened
 * together when the first two steps have failed for some character, and are kept from then on.
 */
using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>The fonts that the device has, for characters that no font of the game has. They are looked at when the first such character comes.</summary>
public sealed class DeviceFonts(params IEnumerable<string> folders)
{
    private readonly List<FontFace> used = [];
    private readonly Lazy<List<SKTypeface>> files = new(() => [.. folders.Where(Directory.Exists).SelectMany(FilesIn).Select(OpenFile).OfType<SKTypeface>()]);

    /// <summary>Where systems keep fonts that the drawing library doesn't find by itself.</summary>
    public static IEnumerable<string> UsualFolders =>
    [
        "/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".local/share/fonts"),
    ];

    internal FontFace? FaceWith(int weight, int codePoint)
    {
        // These kinds have no letter shape that fonts agree on, so they end before any search;
        // code point 0, which FontLibrary.MainFace asks for, is a control character and gives null
        // here.
        if (CharUnicodeInfo.GetUnicodeCategory(codePoint) is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.Surrogate
            or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned) return null;
        // Weight isn't compared: a face first found for weight 400 also serves a later request for
        // 700.
        if (used.Find(face => face.Has(codePoint)) is { } known) return known;
        SKFontStyle style = new(weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        var typeface = SKFontManager.Default.MatchCharacter(null, style, null, codePoint) ?? files.Value.Find(file => HasGlyph(file, codePoint));
        // A match counts only if the typeface itself has the glyph, so a returned face can draw
        // the character.
        if (typeface is null || !HasGlyph(typeface, codePoint)) return null;
        FontFace face = new(typeface);
        used.Add(face);
        return face;
    }

    /// <summary>Plain bold letters look most like the game's own.</summary>
    private static IEnumerable<string> FilesIn(string folder) =>
        Directory.EnumerateFiles(folder, "*.?t?", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true })
            .Where(static file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc")
            .OrderByDescending(static file => Path.GetFileName(file).Contains("Sans", StringComparison.OrdinalIgnoreCase))
            .ThenByDescending(static file => Path.GetFileName(file).Contains("Bold", StringComparison.OrdinalIgnoreCase))
            .ThenBy(static file => file, StringComparer.Ordinal);

    /// <summary>
    /// Null stands for a file that doesn't open; OfType drops it from the list.
    /// </summary>
    private static SKTypeface? OpenFile(string file) => SKTypeface.FromFile(file);

    private static bool HasGlyph(SKTypeface typeface, int codePoint)
    {
        using SKFont font = new(typeface);
        return font.ContainsGlyph(codePoint);
    }
}
