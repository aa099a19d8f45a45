/*
 * Looks up the driven value behind each curve and swap once, then writes the clip's pose through
 * them for any moment asked. StateRun keeps the binding and makes a new one when IsStale says so.
 * LayerRun calls Take when it enters or first shows a state, and Show after that. Targets that
 * aren't found are left out, and the rest still plays.
 */
using System.Numerics;

namespace Engine;

/// <summary>A clip tied to the objects that it moves.</summary>
internal sealed class BoundClip
{
    private readonly List<(ClipCurve Curve, DrivenValue<Vector4> Value)> curves = [];
    private readonly List<(ClipSwap Swap, DrivenValue<object?> Value)> swaps = [];
    private readonly bool complete = true;

    public BoundClip(AnimationClip clip, DrivenValues values, bool reportMissing)
    {
        foreach (var curve in clip.Curves)
        {
            if (values.Number(curve.Of, curve.Curve.Width) is { } value) curves.Add((curve, value));
            else complete = Missing(curve.Of);
        }
        foreach (var swap in clip.Swaps)
        {
            if (values.Reference(swap.Of) is { } value) swaps.Add((swap, value));
            else complete = Missing(swap.Of);
        }

        // Always returns false, so a single absent target marks the binding incomplete, logged or
        // not.
        bool Missing(string what)
        {
            if (reportMissing) Log.Error($"The clip {clip.Name} moves {what}, which {values.On.Path} doesn't have");
            return false;
        }
    }

    /// <summary>A target was missing or has been destroyed; binding the clip again may find it.</summary>
    public bool IsStale => !complete || curves.Exists(entry => entry.Value.Gone) || swaps.Exists(entry => entry.Value.Gone);

    public bool Moves(DrivenValue<Vector4> value) => curves.Exists(entry => ReferenceEquals(entry.Value, value));

    public bool Moves(DrivenValue<object?> value) => swaps.Exists(entry => ReferenceEquals(entry.Value, value));

    public void Take()
    {
        foreach (var (_, value) in curves) value.Take();
        foreach (var (_, value) in swaps) value.Take();
    }

    /// <summary>Shows the clip's moment, blended with what was there before it began.</summary>
    public void Show(float time, float blend)
    {
        foreach (var (curve, value) in curves)
        {
            var now = At(curve, value, time);
            // A Before that starts with NaN can't be blended, as Lerp would pass the NaN on; the
            // clip's value is then written at once.
            value.Write(blend < 1 && !float.IsNaN(value.Before.X) ? Vector4.Lerp(value.Before, now, blend) : now);
        }
        foreach (var (swap, value) in swaps)
        {
            // Swaps ignore the blend. The last key at or before the time counts, so keys must
            // ascend: with keys at 0.2 and 0.5, time 0.4 shows the first and time 0.1 writes
            // nothing.
            var at = -1;
            for (var i = 0; i < swap.Keys.Count && swap.Keys[i].Time <= time; i++) at = i;
            if (at >= 0) value.Write(swap.Keys[at].Value);
        }
    }

    private static Vector4 At(ClipCurve curve, DrivenValue<Vector4> value, float time)
    {
        // Stepped values change only at sixtieths of a second: 0.51 is read as 31/60.
        var now = curve.Curve.VectorAt(value.InSteps ? MathF.Round(time * 60) / 60 : time);
        var given = curve.Curve.Width;
        if (given == 1 && value.Width > 1)
        {
            // A single number is spread over the value's own width; components beyond it are still
            // padded below.
            now = new Vector4(now.X);
            given = value.Width;
        }
        // The padding is neutral, 1 for products and 0 for sums, so components without a curve
        // keep their Rest. A scaling value of width 2 with Rest (2, 4) and a curve at 1.5 gives
        // (3, 6).
        if (curve.Relative) return value.Scales ? value.Rest * Padded(now, Vector4.One, given) : value.Rest + Padded(now, Vector4.Zero, given);
        return Padded(now, value.Rest, given);
    }

    /// <summary>Fills the components that the curve doesn't give from the other value.</summary>
    private static Vector4 Padded(Vector4 numbers, Vector4 others, int given)
    {
        for (var i = given; i < 4; i++) numbers[i] = others[i];
        return numbers;
    }
}
