/*
 * Keeps its parts sorted by start and moves each to its own time when the time of the sequence
 * changes. The base class calls Show with the time within one loop, and ShowStart to go back to
 * before the first moment. Show compares that time with shown, the last one, to tell the direction
 * and to find the calls just passed.
 */
namespace Engine;

/// <summary>Tweens and calls on one line of time, after each other or side by side, played as one.</summary>
public sealed class Sequence : Tween
{
    private readonly List<Part> parts = [];
    private double length;
    private double lastStart;
    /// <summary>
    /// Before 0, so that a call placed at 0 counts as passed in the first Show.
    /// </summary>
    private double shown = -1;

    public Sequence() : base(Ease.Linear) { }

    private protected override double Length => length;

    /// <summary>After all that is there.</summary>
    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Together with the part added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    public Sequence Insert(double at, Tween tween)
    {
        if (tween.IsEndless) throw new ArgumentException("A part without end would never let the sequence go on");
        tween.BecomePart();
        if (Owner is null && tween.Owner is { } owner) SetOwner(owner);
        return Add(new Part(at, tween, null));
    }

    public Sequence AppendPause(float seconds)
    {
        lastStart = length;
        length += seconds;
        return this;
    }

    /// <summary>Called whenever the sequence passes this point forwards.</summary>
    public Sequence AppendCall(Action call) => Add(new Part(length, null, call));

    private protected override void Show(double time)
    {
        if (time == shown) return;
        // Backwards the later parts go first, so that each value ends where the earliest part found it.
        if (time < shown)
        {
            for (var i = parts.Count - 1; i >= 0; i--)
            {
                var part = parts[i];
                // Parts that start after shown were not reached and are left alone. Going from 2.5
                // to 1, a part at 2 is clamped to 0 and, with back set, restores its initial
                // value.
                if (part.Start <= shown && part.Tween is { } tween)
                    tween.MoveAsPart(Math.Clamp(time - part.Start, 0, tween.Duration), back: time < part.Start || time <= 0);
            }
            shown = time;
            return;
        }
        var before = shown;
        // Set before the calls run, so that a call which rewinds the sequence isn't overwritten.
        shown = time;
        foreach (var part in parts.ToArray())
        {
            if (part.Start > time) break;
            if (part.Tween is { } tween) tween.MoveAsPart(Math.Min(time - part.Start, tween.Duration));
            else if (part.Start > before) part.Call!();
        }
    }

    private protected override void ShowStart()
    {
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            if (parts[i].Tween is { } tween) tween.MoveAsPart(0, back: true);
        }
        shown = -1;
    }

    private protected override void OnKilled()
    {
        foreach (var part in parts)
        {
            if (part.Tween is { } tween) tween.Kill();
        }
    }

    private Sequence Add(Part part)
    {
        // Goes behind parts of equal start: with starts 0, 1, 1, 3, a new 1 gets index 3. Show
        // stops at the first later start and relies on this order.
        var place = parts.FindLastIndex(other => other.Start <= part.Start) + 1;
        parts.Insert(place, part);
        lastStart = part.Start;
        // The duration is read once, here: a delay or loops set on the tween afterwards don't
        // lengthen the sequence.
        length = Math.Max(length, part.Start + (part.Tween is null ? 0 : part.Tween.Duration));
        return this;
    }

    private sealed record Part(double Start, Tween? Tween, Action? Call);
}
