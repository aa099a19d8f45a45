/*
 * Parses comma-separated hexadecimal ranges once, in the constructor, and then answers membership
 * by scanning them with both ends included.
 */
using System.Globalization;

namespace Engine;

/// <summary>The characters a font file is meant for, written like "U+0000-00FF,U+0131".</summary>
internal sealed class CharacterRanges
{
    private readonly (int First, int Last)[] ranges;

    public CharacterRanges(string text)
    {
        var parts = text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        ranges = [.. parts.Select(Read)];
    }

    public bool Contains(int codePoint)
    {
        foreach (var (first, last) in ranges)
        {
            if (codePoint >= first && codePoint <= last) return true;
        }
        return false;
    }

    private static (int First, int Last) Read(string part)
    {
        // Without the "U+" prefix the array is empty, and the length check below fails before
        // ends[0] is read.
        var ends = part.StartsWith("U+", StringComparison.OrdinalIgnoreCase) ? part[2..].Split('-') : [];
        // A single "U+0131" has one end, which ends[0] and ends[^1] both read, so the range is
        // 0x131 to 0x131.
        if (ends.Length is < 1 or > 2 || !TryHex(ends[0], out var first) || !TryHex(ends[^1], out var last))
        {
            throw new FormatException($"'{part}' is no range of characters; write U+0000-00FF");
        }
        return (first, last);
    }

    private static bool TryHex(string text, out int value) =>
        int.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out value);
}
