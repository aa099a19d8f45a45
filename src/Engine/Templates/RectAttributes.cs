/*
 * Turns the placing attributes of a template into the anchors, offsets, pivot and size of a
 * RectTransform. Apply picks the case by name and returns false, with the rectangle untouched, for
 * a name it doesn't know. Calls build on each other and the later one wins: "at" sets the pivot as
 * well, so a different pivot has to be applied after it.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// The short ways to place a rectangle in its parent: <c>size="720 460"</c>, <c>at="bottom 28"</c> (an edge, a
/// corner or the center, and the distance inwards), <c>fill="left top right bottom"</c>, <c>wide="left right"</c>
/// and <c>tall="top bottom"</c> to stretch one way only.
/// </summary>
internal static class RectAttributes
{
    public static readonly string[] Names = ["size", "at", "fill", "wide", "tall", "anchor", "pivot"];

    public static bool Apply(RectTransform rect, string name, string text)
    {
        switch (name)
        {
            case "size":
                rect.SizeDelta = Vector(text);
                return true;
            case "at":
                Place(rect, text);
                return true;
            case "fill":
                var sides = Sides(text, 4);
                rect.Fill(sides[0], sides[1], sides[2], sides[3]);
                return true;
            case "wide":
                var across = Sides(text, 2);
                // Only X changes, so "wide" and "tall" can be combined. Distances go inwards,
                // hence the minus: "10 20" gives OffsetMin.X 10 and OffsetMax.X -20.
                rect.AnchorMin = rect.AnchorMin with { X = 0 };
                rect.AnchorMax = rect.AnchorMax with { X = 1 };
                rect.OffsetMin = rect.OffsetMin with { X = across[0] };
                rect.OffsetMax = rect.OffsetMax with { X = -across[1] };
                return true;
            case "tall":
                var along = Sides(text, 2);
                rect.AnchorMin = rect.AnchorMin with { Y = 0 };
                rect.AnchorMax = rect.AnchorMax with { Y = 1 };
                // The text names the top first, but the minimum is the bottom: "8 4" gives
                // OffsetMin.Y 4 and OffsetMax.Y -8.
                rect.OffsetMin = rect.OffsetMin with { Y = along[1] };
                rect.OffsetMax = rect.OffsetMax with { Y = -along[0] };
                return true;
            // Must stand before the plain case, which would take "0 0 to 1 1" as a single point.
            case "anchor" when text.Split(" to ") is [var min, var max]:
                rect.AnchorMin = Vector(min);
                rect.AnchorMax = Vector(max);
                return true;
            case "anchor":
                rect.AnchorMin = rect.AnchorMax = Vector(text);
                return true;
            case "pivot":
                rect.Pivot = Vector(text);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// The pattern always matches; it only gives the array a name inside the expression.
    /// </summary>
    private static Vector2 Vector(string text) => TextValues.Numbers(text, 2) is var n ? new Vector2(n[0], n[1]) : default;

    /// <summary>One number stands for all sides.</summary>
    private static float[] Sides(string text, int count)
    {
        if (text is "" or "true") text = "0";
        // A single word is read as one number and repeated: "10" for four sides gives 10, 10, 10,
        // 10.
        var given = TextValues.Numbers(text, text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length == 1 ? 1 : count);
        return given.Length == count ? given : [.. Enumerable.Repeat(given[0], count)];
    }

    private static void Place(RectTransform rect, string text)
    {
        var anchor = new Vector2(0.5f, 0.5f);
        var distances = new List<float>();
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (word)
            {
                case "left": anchor.X = 0; break;
                case "right": anchor.X = 1; break;
                case "bottom": anchor.Y = 0; break;
                case "top": anchor.Y = 1; break;
                case "center": break;
                default: distances.Add(TextValues.Numbers(word, 1)[0]); break;
            }
        }
        // With the pivot on the anchor, the rectangle's own edge or corner meets the parent's.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = anchor;

        // One number goes inwards from the edge that was named; two are x, then y.
        var first = distances.Count > 0 ? distances[0] : 0;
        var second = distances.Count > 1 ? distances[1] : 0;
        // "bottom 28" gives x 0 and y 28, but "top left 12" names a side too, so 12 goes to x.
        var onlyVertical = anchor.X == 0.5f && anchor.Y != 0.5f;
        var (x, y) = distances.Count == 1 && onlyVertical ? (0, first) : (first, second);
        // Right and top turn the sign to point inwards: "top right 10 20" gives -10 and -20.
        rect.AnchoredPosition = new Vector2(anchor.X == 1 ? -x : x, anchor.Y == 1 ? -y : y);
    }
}
