using System.Numerics;

namespace Engine;

/// <summary>
/// Turns what the pointer does into events, before anybody's frame step. A press is enter, then down; a release
/// is up, then click, then the end of the drag.
/// </summary>
public sealed class PointerSystem : FrameSystem
{
    /// <summary>Seconds in which nobody can have noticed that something under the pointer has changed.</summary>
    public const double TimeToReact = 0.25;

    /// <summary>Presses in one place belong to one run until this many seconds lie between two of them.</summary>
    public const double TimeToPause = 0.5;

    /// <summary>How far apart two presses in one place can be, as a part of the screen's height: a hand that clicks on and on isn't still.</summary>
    private const float PlaceSize = 0.04f;

    private readonly List<Graphic> hits = [];
    private List<SceneObject> entered = [];
    private List<SceneObject> enteredBefore = [];
    private PointerEvent current = new();

    /// <summary>Each event of a press finds its own receiver when the pointer goes down.</summary>
    private SceneObject? pressed;
    private SceneObject? clickable;
    private SceneObject? draggable;

    /// <summary>What the press hit. It stays under a resting pointer, so that a button which shrinks when pressed can be clicked at its edge.</summary>
    private SceneObject? hitByPress;

    /// <summary>The pressed object's deactivation count at the press; detects that it was switched off and on again.</summary>
    private int offBefore;

    /// <summary>The object that lost its press to another object's drag; it gets no enter event until the drag ends.</summary>
    private SceneObject? passedOver;

    /// <summary>Who took the last press that wasn't ignored, or else its click; and when it began.</summary>
    private (SceneObject? Taker, double Time) lastPress;

    /// <summary>When the present press began, or the first half of the double click that it ends.</summary>
    private double doubleClickBeganAt;

    /// <summary>When the last press that closed a popup began.</summary>
    private double closedAt = double.NegativeInfinity;

    /// <summary>The window lost the pointer; it is nowhere until it moves again.</summary>
    private bool isAway;

    public float DragThreshold { get; set; } = 10;

    public bool IsOverInterface => hits.Count > 0 || IgnoresPress;

    /// <summary>The second half of a double click is meant for what the first half hit, and not for what has come there since.</summary>
    public bool IgnoresPress { get; private set; }

    public SceneObject? Over => current.Over;

    public SceneObject? Selected { get; private set; }

    internal double PressedAt { get; private set; }

    internal double RunBeganAt { get; private set; }

    internal HitTest HitTest { get; } = new();

    public void Select(SceneObject? thing)
    {
        // A destroyed object only equals null.
        var next = thing == null ? null : thing;
        if (ReferenceEquals(next, Selected)) return;
        var before = Selected;
        Selected = next;
        if (ControlOf(before) is { } old) old.SetSelected(false);
        // A listener of the edit's end may have selected something else.
        if (ReferenceEquals(next, Selected) && ControlOf(next) is { } control) control.SetSelected(true);
    }

    internal void NoteClosing() => closedAt = PressedAt;

    internal bool IsPressFor(SceneObject? thing)
    {
        for (var at = thing; at is not null; at = at.Parent)
        {
            if (at.GetComponent<CanvasGroup>() is { } group && IsPressIgnoredBy(group)) return false;
        }
        return true;
    }

    protected internal override void SendPointerEvents()
    {
        var input = World.Input;
        current.Delta = input.PointerPosition - current.Position;
        current.Position = input.PointerPosition;
        current.Wheel = input.Wheel;
        if (current.Delta != Vector2.Zero || input.PointerDown) isAway = false;
        FindHits();

        ReleaseWhatIsOff();
        if (input.PointerCancelled)
        {
            Cancel();
            return;
        }
        Hover();
        if (input.PointerDown) Press();
        else if (input.PointerHeld || input.PointerUp) Drag();
        if (input.PointerUp) Release();
        if (input.Wheel != Vector2.Zero) current.Send<IWheelHandler>(PointerEvent.FindHandler<IWheelHandler>(current.Over), static (to, e) => to.OnWheel(e));
        if (ControlOf(Selected) is { } selected) selected.StepSelected();
    }

    protected internal override void Reset()
    {
        pressed = null;
        clickable = null;
        draggable = null;
        passedOver = null;
        Selected = null;
        lastPress = default;
        closedAt = double.NegativeInfinity;
        IgnoresPress = false;
        current = new PointerEvent();
        isAway = false;
        entered.Clear();
        hits.Clear();
    }

    private bool IsPressIgnoredBy(CanvasGroup group) =>
        PressedAt < group.ChangedAt + TimeToReact || doubleClickBeganAt < group.ChangedAt
            || RunBeganAt < group.TakesRunsFrom || (group.IsFinal && RunBeganAt <= closedAt);

    private static Control? ControlOf(SceneObject? thing) => thing == null ? null : thing.GetComponent<Control>();

    private void FindHits()
    {
        hits.Clear();
        if (pressed is null || Vector2.Distance(current.Position, current.PressPosition) >= DragThreshold) hitByPress = null;
        if (!isAway) HitTest.Collect(World, current.Position, hits, hitByPress);
        current.Over = hits.Count > 0 ? hits[0].Object : null;
    }

    /// <summary>All objects from the hit one upwards are entered, so whoever gets a press has been entered before.</summary>
    private void Hover()
    {
        (entered, enteredBefore) = (enteredBefore, entered);
        entered.Clear();
        for (var at = current.Over; at is not null; at = at.Parent)
        {
            if (!ReferenceEquals(at, passedOver) && PointerEvent.Handles<IHoverHandler>(at)) entered.Add(at);
        }
        for (var i = 0; i < enteredBefore.Count; i++)
        {
            if (!entered.Contains(enteredBefore[i])) SendExit(enteredBefore[i]);
        }
        for (var i = entered.Count - 1; i >= 0 && i < entered.Count; i--)
        {
            if (!enteredBefore.Contains(entered[i])) current.Send<IHoverHandler>(entered[i], static (to, e) => to.OnPointerEnter(e));
        }
        enteredBefore.Clear();
    }

    private void Press()
    {
        var now = World.Clock.RealTime;
        var isInPlace = Vector2.Distance(current.Position, current.PressPosition) < PlaceSize * World.Screen.Height;
        if (!isInPlace || now - PressedAt >= TimeToPause) RunBeganAt = now;
        PressedAt = now;
        var isSecondHalf = isInPlace && now - lastPress.Time < TimeToPause;
        doubleClickBeganAt = isSecondHalf ? lastPress.Time : now;
        current = new PointerEvent { Position = current.Position, PressPosition = current.Position, Wheel = current.Wheel, Over = current.Over };
        var hit = IsPressFor(current.Over) ? current.Over : null;
        var press = PointerEvent.FindHandler<IPressHandler>(hit);
        var click = PointerEvent.FindHandler<IClickHandler>(hit);
        var taker = press == null ? click : press;
        IgnoresPress = isSecondHalf && lastPress.Taker is { } last && !ReferenceEquals(last, taker);
        if (IgnoresPress) return;
        lastPress = (taker, now);

        pressed = press;
        clickable = click;
        draggable = PointerEvent.FindHandler<IDragHandler>(hit);
        hitByPress = current.Over;
        offBefore = pressed is null ? 0 : pressed.Deactivations;
        // A child that handles the press blocks the click of its ancestors.
        if (pressed is not null && clickable is not null && !ReferenceEquals(pressed, clickable) && pressed.Transform.IsChildOf(clickable.Transform))
            clickable = null;

        Select(PointerEvent.FindHandler<Control>(hit));
        current.Send<IPressHandler>(pressed, static (to, e) => to.OnPointerDown(e));
        current.Send<IDragHandler>(draggable, static (to, e) => to.OnDragPossible(e));
    }

    private void Drag()
    {
        if (draggable == null) return;
        if (!current.Dragging)
        {
            if (Vector2.Distance(current.Position, current.PressPosition) < DragThreshold) return;
            current.Dragging = true;
            if (!ReferenceEquals(clickable, draggable))
            {
                clickable = null;
                // Without a click, it wasn't the first half of a double click.
                lastPress = default;
            }
            if (!ReferenceEquals(pressed, draggable)) TakePressAway();
            current.Send<IDragHandler>(draggable, static (to, e) => to.OnBeginDrag(e));
        }
        if (current.Delta != Vector2.Zero) current.Send<IDragHandler>(draggable, static (to, e) => to.OnDrag(e));
    }

    private void TakePressAway()
    {
        if (pressed == null) return;
        passedOver = pressed;
        pressed = null;
        if (entered.Remove(passedOver)) SendExit(passedOver);
        SendUp(passedOver);
    }

    private void Release()
    {
        var (up, click, drag) = (pressed, clickable, draggable);
        pressed = null;
        clickable = null;
        draggable = null;
        passedOver = null;
        IgnoresPress = false;
        SendUp(up);
        if (click != null && ReferenceEquals(click, PointerEvent.FindHandler<IClickHandler>(current.Over)))
        {
            current.Send<IClickHandler>(click, static (to, e) => to.OnPointerClick(e));
        }
        EndDrag(drag);
    }

    /// <summary>The window lost the pointer while it was down: everything ends, and nothing was clicked.</summary>
    private void Cancel()
    {
        isAway = true;
        (entered, enteredBefore) = (enteredBefore, entered);
        entered.Clear();
        foreach (var left in enteredBefore) SendExit(left);
        enteredBefore.Clear();
        hits.Clear();
        current.Over = null;
        Release();
    }

    /// <summary>An object that was switched off while it was pressed gets exit and up, and its drag ends.</summary>
    private void ReleaseWhatIsOff()
    {
        if (IsOff(clickable)) clickable = null;
        if (IsOff(pressed) || (pressed is not null && pressed.Deactivations != offBefore))
        {
            var off = pressed;
            pressed = null;
            clickable = null;
            if (entered.Remove(off!)) SendExit(off!);
            SendUp(off);
        }
        if (IsOff(draggable))
        {
            var off = draggable;
            draggable = null;
            EndDrag(off);
        }

        static bool IsOff(SceneObject? thing) => thing is not null && (thing.Destroyed || !thing.ActiveInHierarchy);
    }

    private void SendExit(SceneObject to) => current.Send<IHoverHandler>(to, static (handler, e) => handler.OnPointerExit(e), evenIfOff: true);

    private void SendUp(SceneObject? to) => current.Send<IPressHandler>(to, static (handler, e) => handler.OnPointerUp(e), evenIfOff: true);

    private void EndDrag(SceneObject? to)
    {
        if (!current.Dragging) return;
        current.Send<IDragHandler>(to, static (handler, e) => handler.OnEndDrag(e), evenIfOff: true);
        current.Dragging = false;
    }
}
