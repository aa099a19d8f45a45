using System.Globalization;

namespace Engine;

/// <summary>A number drawn anew each time between two bounds, written "0.5 0.8", or "0.5" when it is always the same.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public static implicit operator FloatRange(float same) => new(same, same);

    public static implicit operator FloatRange((float Min, float Max) bounds) => new(bounds.Min, bounds.Max);

    public static FloatRange Parse(string text)
    {
        var numbers = Array.ConvertAll(text.Split(' ', StringSplitOptions.RemoveEmptyEntries), part => float.Parse(part, CultureInfo.InvariantCulture));
        return numbers.Length is 1 or 2 ? new FloatRange(numbers[0], numbers[^1]) : throw new FormatException($"\"{text}\" is neither a number nor two bounds");
    }

    /// <summary>The value at a share of the way from one bound to the other.</summary>
    public float At(float share) => Min + (Max - Min) * share;
}
