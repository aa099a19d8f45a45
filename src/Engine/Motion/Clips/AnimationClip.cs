namespace Engine;

/// <summary>A short piece of motion as data: what moves, what is swapped, and which methods are called when.</summary>
public sealed class AnimationClip
{
    private float? length;

    public string Name { get; set; } = "";

    /// <summary>Seconds. Without one of its own, a clip lasts until its last key or event.</summary>
    public float Length
    {
        get => length ?? LastMoment();
        set => length = value;
    }

    public bool Loop { get; set; }

    public List<ClipCurve> Curves { get; } = [];

    public List<ClipSwap> Swaps { get; } = [];

    public List<ClipEvent> Events { get; } = [];

    private float LastMoment()
    {
        var last = 0f;
        foreach (var curve in Curves) last = Math.Max(last, curve.Curve.LastTime);
        foreach (var swap in Swaps) last = Math.Max(last, swap.Keys.Max(key => key.Time));
        foreach (var call in Events) last = Math.Max(last, call.Time);
        return last;
    }
}

/// <summary>
/// Drives one value: "container.scale", "Title.alpha", "LeaveMiddle". One number for a value that has several
/// counts for each of them.
/// </summary>
/// <param name="Of">A child's path or name, a dot and the value's name; the animated object's own value without a dot.</param>
/// <param name="Relative">The curve counts from the value that the object had: scales and colours are multiplied, all else is added.</param>
public sealed record ClipCurve(string Of, Curve Curve, bool Relative = false);

/// <summary>Puts sprites, texts or the like in the place of each other.</summary>
public sealed record ClipSwap(string Of, IReadOnlyList<(float Time, object? Value)> Keys);

/// <summary>Calls a method by name on the components of the animated object.</summary>
/// <param name="Argument">Nothing, an int, a float or a text.</param>
public sealed record ClipEvent(float Time, string Call, object? Argument = null);
