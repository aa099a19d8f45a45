using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// A value over time: one number, or up to four that move together, such as a place or a colour. Before the
/// first key it has the first value, after the last key the last.
/// </summary>
public sealed class Curve
{
    private readonly CurveKey[] keys;

    public Curve(int width, params CurveKey[] keys)
    {
        Width = width;
        this.keys = keys;
        if (keys.Length == 0) throw new ArgumentException("A curve needs a key");
        for (var i = 1; i < keys.Length; i++)
        {
            if (keys[i].Time < keys[i - 1].Time) throw new ArgumentException($"The key at {keys[i].Time} stands behind the one at {keys[i - 1].Time}");
        }
    }

    public Curve(params CurveKey[] keys) : this(1, keys) { }

    /// <summary>How many numbers each key has.</summary>
    public int Width { get; }

    public IReadOnlyList<CurveKey> Keys => keys;

    public float LastTime => keys[^1].Time;

    public static Curve Constant(float value) => new(new CurveKey(0, value));

    /// <summary>
    /// Keys as templates write them, "0:0.7 0.28:1" or "0:0,-60 0.22:0,0". A key may name its own ease:
    /// "0.28:1:back-out"; the others take the given one.
    /// </summary>
    public static Curve Parse(string text, Ease ease = Ease.Linear)
    {
        var entries = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var keys = new CurveKey[entries.Length];
        var width = 0;
        for (var k = 0; k < entries.Length; k++)
        {
            var entry = entries[k];
            var parts = entry.Split(':');
            var ownEase = ease;
            if (parts.Length is < 2 or > 3 || parts.Length == 3 && !Eases.TryParse(parts[2], out ownEase)) throw Fault(entry);
            var numbers = parts[1].Split(',');
            if (width == 0) width = numbers.Length;
            if (numbers.Length != width || width > 4) throw Fault(entry);
            var value = Vector4.Zero;
            for (var i = 0; i < width; i++) value[i] = Number(numbers[i], entry);
            keys[k] = new CurveKey(Number(parts[0], entry), value, ownEase);
            if (k > 0 && keys[k].Time < keys[k - 1].Time) throw new FormatException($"'{entry}' comes earlier than the key before it");
        }
        return new Curve(width, keys);

        static float Number(string text, string entry) =>
            float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : throw Fault(entry);

        static FormatException Fault(string entry) => new($"'{entry}' is no key; write time:value, such as 0.2:1 or 0.2:10,20");
    }

    public float At(float time) => VectorAt(time).X;

    public Vector4 VectorAt(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return keys[0].Value;
        if (next == keys.Length) return keys[^1].Value;
        ref readonly var from = ref keys[next - 1];
        ref readonly var to = ref keys[next];
        return Vector4.Lerp(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
    }
}
