using System.Numerics;

namespace Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
}

public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);

/// <summary>
/// Pointer and key state, read once and constant during a frame, except for keys that somebody takes. Positions are pixels from the lower left corner.
/// The window or a test feeds it through the methods at the end; a press and its release never fall into one frame, so polling code sees even a quick click.
/// </summary>
public sealed class InputState
{
    private readonly Queue<Report> reports = new();
    private readonly HashSet<Key> held = [];
    private readonly HashSet<Key> wentDown = [];
    private readonly HashSet<Key> repeating = [];
    private readonly HashSet<Key> wentUp = [];
    private readonly List<Touch> touches = [];

    private enum Kind
    {
        Move,
        Press,
        Release,
        SecondaryPress,
        SecondaryRelease,
        Wheel,
        KeyDown,
        KeyUp,
        Text,
        Lost,
    }

    public Vector2 PointerPosition { get; private set; }

    public bool PointerDown { get; private set; }

    public bool PointerHeld { get; private set; }

    public bool PointerUp { get; private set; }

    /// <summary>The window lost its focus while the pointer was down: the release is no click.</summary>
    public bool PointerCancelled { get; private set; }

    /// <summary>The right mouse button went down in this frame. It sends no pointer events.</summary>
    public bool SecondaryDown { get; private set; }

    public bool SecondaryHeld { get; private set; }

    public Vector2 Wheel { get; private set; }

    /// <summary>What was typed since the last frame.</summary>
    public string TypedText { get; private set; } = "";

    /// <summary>The rectangle of the active text input: lower left corner and size in pixels. The system sends typed text only while it is set.</summary>
    public (Vector2 Min, Vector2 Size)? TextArea { get; set; }

    /// <summary>The left mouse button appears as one touch.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    public bool WentDown(Key key) => wentDown.Contains(key);

    /// <summary>Reads a key and hides it from everybody who asks later in this frame, so that Escape closes a list but not the popup around it.</summary>
    public bool TakeDown(Key key) => wentDown.Remove(key);

    /// <summary>For writing: a held key acts again and again.</summary>
    public bool WentDownOrRepeats(Key key) => wentDown.Contains(key) || repeating.Contains(key);

    public bool IsHeld(Key key) => held.Contains(key);

    public bool WentUp(Key key) => wentUp.Contains(key);

    public bool AnyKeyDown => wentDown.Count > 0 || PointerDown;

    /// <summary>Keys that went down in this frame.</summary>
    public IReadOnlyCollection<Key> KeysDown => wentDown;

    public void Move(Vector2 to) => reports.Enqueue(new Report(Kind.Move, to));

    public void Press() => reports.Enqueue(new Report(Kind.Press));

    public void Release() => reports.Enqueue(new Report(Kind.Release));

    public void PressSecondary() => reports.Enqueue(new Report(Kind.SecondaryPress));

    public void ReleaseSecondary() => reports.Enqueue(new Report(Kind.SecondaryRelease));

    public void Turn(Vector2 wheel) => reports.Enqueue(new Report(Kind.Wheel, wheel));

    /// <summary>For a key that is held already, it says that the key repeats.</summary>
    public void Press(Key key) => reports.Enqueue(new Report(Kind.KeyDown, Key: key));

    public void Release(Key key) => reports.Enqueue(new Report(Kind.KeyUp, Key: key));

    public void Type(string text) => reports.Enqueue(new Report(Kind.Text, Text: text));

    /// <summary>The window lost its focus or was hidden: everything held counts as released.</summary>
    public void Lose() => reports.Enqueue(new Report(Kind.Lost));

    internal void BeginFrame()
    {
        PointerDown = PointerUp = PointerCancelled = SecondaryDown = false;
        Wheel = Vector2.Zero;
        TypedText = "";
        wentDown.Clear();
        repeating.Clear();
        wentUp.Clear();
        var from = PointerPosition;

        while (reports.TryPeek(out var report) && !WouldHide(report))
        {
            Take(reports.Dequeue());
        }

        touches.Clear();
        if (PointerDown) touches.Add(new Touch(0, PointerPosition, TouchPhase.Began));
        else if (PointerUp) touches.Add(new Touch(0, PointerPosition, TouchPhase.Ended));
        else if (PointerHeld) touches.Add(new Touch(0, PointerPosition, from == PointerPosition ? TouchPhase.Stationary : TouchPhase.Moved));
    }

    /// <summary>
    /// Whether applying this report now would overwrite an earlier one of this frame. A key's release waits for every key that went down,
    /// so that Control still counts as held for an A that was hit just before it was let go.
    /// </summary>
    private bool WouldHide(Report report) => report.Kind switch
    {
        Kind.Press or Kind.Release => PointerDown || PointerUp,
        Kind.Move => PointerDown || PointerUp,
        Kind.KeyDown => wentUp.Contains(report.Key),
        Kind.KeyUp => wentDown.Count > 0,
        Kind.Lost => PointerDown || wentDown.Count > 0,
        _ => false,
    };

    private void Take(Report report)
    {
        switch (report.Kind)
        {
            case Kind.Move:
                PointerPosition = report.Value;
                break;
            case Kind.Press when !PointerHeld:
                PointerDown = PointerHeld = true;
                break;
            case Kind.Release when PointerHeld:
                PointerHeld = false;
                PointerUp = true;
                break;
            case Kind.SecondaryPress:
                SecondaryDown = SecondaryHeld = true;
                break;
            case Kind.SecondaryRelease:
                SecondaryHeld = false;
                break;
            case Kind.Wheel:
                Wheel += report.Value;
                break;
            case Kind.KeyDown:
                (held.Add(report.Key) ? wentDown : repeating).Add(report.Key);
                break;
            case Kind.KeyUp when held.Remove(report.Key):
                wentUp.Add(report.Key);
                break;
            case Kind.Text:
                TypedText += report.Text;
                break;
            case Kind.Lost:
                if (PointerHeld) PointerUp = PointerCancelled = true;
                PointerHeld = SecondaryHeld = false;
                wentUp.UnionWith(held);
                held.Clear();
                break;
        }
    }

    private readonly record struct Report(Kind Kind, Vector2 Value = default, Key Key = default, string Text = "");
}
