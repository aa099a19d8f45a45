/*
 * Splits tagged text into its bare characters and the styles they take, so that a style can be
 * looked up by a character's index. Parse has FindTags pick out the tags that pair up, each read
 * by Tag.TryRead, then walks the text again, drops those tags and notes for each character it
 * keeps which span applies. Spans[0] is the default style, for text outside of tags.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>What tags say about a stretch of text.</summary>
internal readonly record struct TextSpan(SKColor? Color, float? Size, bool Bold, string? Link);

/// <summary>
/// A text without its tags, and what they said: color, size, b and link, each closed again. A tag that is
/// misspelt, unclosed or has no opening one stays in the text as written.
/// </summary>
internal sealed class TaggedText
{
    /// <summary>Placed after "&lt;" to mark that no tag begins there. It has zero width.</summary>
    public const char Literal = '\u2060';

    private TaggedText(string text, TextSpan[] spans, int[]? spanOf)
    {
        Text = text;
        Spans = spans;
        this.spanOf = spanOf;
    }

    /// <summary>
    /// Null when the text had no "&lt;", and then span 0 covers everything; otherwise one index
    /// into Spans for each character of Text, not of the tagged source.
    /// </summary>
    private readonly int[]? spanOf;

    public string Text { get; }

    public TextSpan[] Spans { get; }

    public int SpanOf(int index) => spanOf is null ? 0 : spanOf[index];

    public static TaggedText Plain(string text) => new(text, [default], null);

    /// <summary>
    /// With a plain "a" and then a "c" inside a b tag, Text is "ac", Spans holds the default and a
    /// bold one, and SpanOf gives 0 and 1.
    /// </summary>
    public static TaggedText Parse(string text)
    {
        if (!text.Contains('<')) return Plain(text);
        var tags = FindTags(text);
        var plain = new StringBuilder(text.Length);
        var spanOf = new List<int>(text.Length);
        var spans = new List<TextSpan> { default };
        // Indices into spans, the innermost on top. The 0 at the bottom is never popped, because
        // FindTags returns only tags that have their partner.
        var open = new Stack<int>([0]);
        var next = 0;
        for (var i = 0; i < text.Length; i++)
        {
            if (next < tags.Count && tags[next].Start == i)
            {
                var tag = tags[next++];
                if (tag.Closes) open.Pop();
                else
                {
                    open.Push(spans.Count);
                    // The new index is already on top, so the span around it is the second entry.
                    spans.Add(tag.ApplyTo(spans[open.ElementAt(1)]));
                }
                i += tag.Length - 1;
                continue;
            }
            // The mark has kept TryRead from seeing a tag here and has no further use, so it is
            // left out.
            if (text[i] == Literal && i > 0 && text[i - 1] == '<') continue;
            plain.Append(text[i]);
            spanOf.Add(open.Peek());
        }
        return new TaggedText(plain.ToString(), [.. spans], [.. spanOf]);
    }

    /// <summary>All tags that have their partner, in order.</summary>
    private static List<Tag> FindTags(string text)
    {
        var found = new List<Tag>();
        var open = new Stack<int>();
        var paired = new HashSet<int>();
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at + 1))
        {
            if (!Tag.TryRead(text, at, out var tag)) continue;
            if (!tag.Closes)
            {
                open.Push(found.Count);
                found.Add(tag);
                continue;
            }
            // A closing tag also drops what was opened inside its pair and not closed, which keeps
            // pairs nested: if b opens, then size, and b closes first, size loses its partner and
            // its own closing tag later finds none.
            if (!open.Any(index => found[index].Kind == tag.Kind)) continue;
            while (found[open.Peek()].Kind != tag.Kind) open.Pop();
            paired.Add(open.Pop());
            paired.Add(found.Count);
            found.Add(tag);
        }
        return [.. found.Where((_, index) => paired.Contains(index))];
    }

    private readonly record struct Tag(string Kind, bool Closes, int Start, int Length, SKColor Color, float Size, string Link)
    {
        public TextSpan ApplyTo(in TextSpan outer) => Kind switch
        {
            "color" => outer with { Color = Color },
            "size" => outer with { Size = Size },
            "link" => outer with { Link = Link, Bold = true },
            _ => outer with { Bold = true },
        };

        public static bool TryRead(string text, int start, out Tag tag)
        {
            tag = default;
            var length = text.AsSpan(start).IndexOf('>') + 1;
            if (length == 0) return false;
            var inside = text.AsSpan(start + 1, length - 2);
            if (inside.StartsWith("/"))
            {
                if (inside[1..] is not ("color" or "size" or "b" or "link")) return false;
                tag = new Tag(inside[1..].ToString(), true, start, length, default, 0, "");
                return true;
            }
            if (inside is "b")
            {
                tag = new Tag("b", false, start, length, default, 0, "");
                return true;
            }
            var equals = inside.IndexOf('=');
            if (equals < 0) return false;
            var value = Unquote(inside[(equals + 1)..]);
            SKColor color = default;
            var size = 0f;
            // A size is digits with at most a decimal point, so "-5" and "1e3" fail, as does 0.
            var valid = inside[..equals] switch
            {
                "color" => TextColor.TryParse(value, out color),
                "size" => float.TryParse(value, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out size) && size is > 0 and < 1000,
                "link" => true,
                _ => false,
            };
            if (valid) tag = new Tag(inside[..equals].ToString(), false, start, length, color, size, value.ToString());
            return valid;
        }

        /// <summary>
        /// Takes quotes off only as a matching pair; a lone or mixed one stays part of the value.
        /// </summary>
        private static ReadOnlySpan<char> Unquote(ReadOnlySpan<char> value) =>
            value.Length >= 2 && value[0] is '"' or '\'' && value[^1] == value[0] ? value[1..^1] : value;
    }
}
