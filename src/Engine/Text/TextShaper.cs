using Buffer = HarfBuzzSharp.Buffer;
using HarfBuzzSharp;

namespace Engine;

/// <summary>A glyph and its position, as fractions of the font size.</summary>
/// <param name="Start">The index of its first character.</param>
/// <param name="Length">The characters it stands for; 0 for a combining glyph such as an accent.</param>
internal readonly record struct Glyph(ushort Id, FontChoice Font, int Span, int Start, int Length, float Advance, float OffsetX, float OffsetY);

/// <summary>Turns characters into glyphs, before sizes and lines are known.</summary>
internal sealed class TextShaper
{
    // Ligatures are off, so that each letter can be coloured, typed out and moved alone.
    private static readonly Feature[] Features = [new(Tag.Parse("liga"), 0), new(Tag.Parse("clig"), 0)];

    private const string WideMarks = "。，、；：？！）」";

    private readonly Buffer buffer = new();
    private readonly List<Glyph> glyphs = [];

    /// <summary>For scripts whose usual font lacks a letter of the text: the script's common letter, and the one that was lacking.</summary>
    private readonly Dictionary<int, int> lacking = [];

    /// <summary>All letters of one script come from one font, so that a name doesn't mix thick and thin ones.</summary>
    /// <param name="levels">See <see cref="WritingDirections"/>.</param>
    public Glyph[] Shape(FontLibrary fonts, TextStyle style, TaggedText text, byte[]? levels)
    {
        lacking.Clear();
        ShapeRuns(fonts, style, text, levels);
        // Nearly all texts end here. The others are shaped again, now that their fonts are known.
        if (lacking.Count > 0) ShapeRuns(fonts, style, text, levels);
        return [.. glyphs];
    }

    private void ShapeRuns(FontLibrary fonts, TextStyle style, TaggedText text, byte[]? levels)
    {
        glyphs.Clear();
        var start = 0;
        while (start < text.Text.Length)
        {
            if (text.Text[start] == '\n')
            {
                glyphs.Add(new Glyph(0, default, text.SpanOf(start), start, 1, 0, 0, 0));
                start++;
                continue;
            }
            var span = text.SpanOf(start);
            var weight = text.Spans[span].Bold ? Math.Max(700, style.Weight) : style.Weight;
            var font = FontOf(fonts, style.Font, weight, CodePoint(text.Text, start));
            var end = start + SignLength(text.Text, start);
            while (end < text.Text.Length && text.Text[end] != '\n' && text.SpanOf(end) == span
                && levels?[end] == levels?[start] && (Joins(text.Text, end, font) || FontOf(fonts, style.Font, weight, CodePoint(text.Text, end)) == font))
            {
                end += SignLength(text.Text, end);
            }
            ShapeRun(text.Text, start, end, font, span, runsLeft: levels?[start] == 1);
            if (font.ReplacesUsualFont) Remember(text.Text, start, end);
            start = end;
        }
    }

    private FontChoice FontOf(FontLibrary fonts, string family, int weight, int codePoint)
    {
        if (lacking.Count > 0 && Scripts.CommonLetterOf(codePoint) is { } script && lacking.TryGetValue(script, out var letter)
            && fonts.Find(family, weight, letter) is var shared && shared.Face!.Has(codePoint)) return shared;
        return fonts.Find(family, weight, codePoint);
    }

    private void Remember(string text, int start, int end)
    {
        for (var i = start; i < end; i += SignLength(text, i))
        {
            var letter = CodePoint(text, i);
            if (Scripts.CommonLetterOf(letter) is { } script) lacking.TryAdd(script, letter);
        }
    }

    private void ShapeRun(string text, int start, int end, FontChoice font, int span, bool runsLeft)
    {
        if (font.Face is null) return;
        buffer.ClearContents();
        unsafe
        {
            fixed (char* characters = text)
            {
                buffer.AddUtf16((nint)characters, text.Length, start, end - start);
            }
        }
        buffer.GuessSegmentProperties();
        buffer.Direction = runsLeft ? Direction.RightToLeft : Direction.LeftToRight;
        font.Face.Shaper.Shape(buffer, Features);
        // Glyphs come from left to right, but lines are built in reading order.
        if (runsLeft) buffer.Reverse();

        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var scale = font.Scale / FontFace.UnitsPerEm;
        for (var i = 0; i < infos.Length; i++)
        {
            var at = (int)infos[i].Cluster;
            var isFirst = i == 0 || infos[i - 1].Cluster != infos[i].Cluster;
            var next = i + 1;
            while (next < infos.Length && infos[next].Cluster == infos[i].Cluster) next++;
            var length = isFirst ? (next < infos.Length ? (int)infos[next].Cluster : end) - at : 0;
            glyphs.Add(new Glyph(
                (ushort)infos[i].Codepoint, font, span, at, length,
                IsPartOfMark(text, at) ? 0 : places[i].XAdvance * scale, places[i].XOffset * scale, places[i].YOffset * scale));
        }
    }

    /// <summary>
    /// Accents and joiners stay with the preceding glyph. So do ellipses and dashes, which stand in the middle of the line in Chinese.
    /// </summary>
    private static bool Joins(string text, int index, FontChoice font) =>
        char.GetUnicodeCategory(text, index) is System.Globalization.UnicodeCategory.NonSpacingMark
            or System.Globalization.UnicodeCategory.EnclosingMark or System.Globalization.UnicodeCategory.Format
        || text[index] is '…' or '—' && font.Face?.Has(text[index]) == true;

    /// <summary>Wide marks bring their own room, so a blank after one adds none.</summary>
    private static bool IsPartOfMark(string text, int index) => text[index] == ' ' && index > 0 && WideMarks.Contains(text[index - 1]);

    private static int CodePoint(string text, int index) =>
        SignLength(text, index) == 2 ? char.ConvertToUtf32(text, index) : text[index];

    private static int SignLength(string text, int index) =>
        char.IsHighSurrogate(text[index]) && index + 1 < text.Length && char.IsLowSurrogate(text[index + 1]) ? 2 : 1;
}
