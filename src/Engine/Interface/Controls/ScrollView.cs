using System.Numerics;

namespace Engine;

/// <summary>
/// A window onto a larger content, which is dragged, thrown or turned by the wheel. At either end it stretches
/// like rubber and springs back.
/// </summary>
[NeedsRect]
public partial class ScrollView : Component, IDragHandler, IWheelHandler
{
    /// <summary>Below this speed the content stops: it seems to stand by then, and a press on moving content only stops it.</summary>
    private const float LeastSpeed = 30;

    [NotCopied]
    private PointerEvent? drag;
    [NotCopied]
    private Vector2 dragFrom;
    [NotCopied]
    private Vector2 contentFrom;
    [NotCopied]
    private Vector2 contentBefore;
    [NotCopied]
    private ScrollBounds reported;
    [NotCopied]
    private bool mustReport;

    public RectTransform? Content { get; set; }

    /// <summary>What the content is seen through; without one, the view's own rectangle.</summary>
    public RectTransform? Viewport { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Gives way at the ends and springs back; else the ends are firm.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Seconds that the way back takes, roughly.</summary>
    public float Elasticity { get; set; } = 0.1f;

    /// <summary>Goes on moving after a throw.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>The share of its speed that a thrown content has left after a second.</summary>
    public float Deceleration { get; set; } = 0.135f;

    /// <summary>How far one notch of the wheel goes.</summary>
    public float WheelStep { get; set; } = 100;

    /// <summary>Units per second. Zero stops the content.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Gets the <see cref="Position"/> whenever it has changed, and when the wheel is turned on at either end.</summary>
    public ControlEvent<Vector2> Changed { get; set; } = new();

    public bool IsDragged => drag is not null;

    /// <summary>From 0, left or bottom, to 1, right or top.</summary>
    public Vector2 Position
    {
        get => new(HorizontalPosition, VerticalPosition);
        set
        {
            HorizontalPosition = value.X;
            VerticalPosition = value.Y;
        }
    }

    public float HorizontalPosition { get => PositionAlong(Axis.Horizontal); set => MoveTo(Axis.Horizontal, value); }

    public float VerticalPosition { get => PositionAlong(Axis.Vertical); set => MoveTo(Axis.Vertical, value); }

    private RectTransform View => Viewport != null ? Viewport : Object.Rect;

    public virtual void OnDragPossible(PointerEvent e) => Velocity = Vector2.Zero;

    public virtual void OnBeginDrag(PointerEvent e)
    {
        if (Content == null || !IsActiveAndEnabled) return;
        drag = e;
        dragFrom = e.PointIn(View);
        contentFrom = contentBefore = Content.AnchoredPosition;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (drag is null || Content == null || !IsActiveAndEnabled) return;
        var wanted = contentFrom + e.PointIn(View) - dragFrom;
        var back = Bounds().WayBack(wanted - Content.AnchoredPosition);
        wanted += back;
        if (Elastic) wanted -= Stretch(back);
        MoveContent(wanted);
    }

    public virtual void OnEndDrag(PointerEvent e) => drag = null;

    public virtual void OnWheel(PointerEvent e)
    {
        if (Content == null) return;
        var turn = new Vector2(-e.Wheel.X, -e.Wheel.Y);
        if (!Vertical) turn = new Vector2(turn.X - turn.Y, 0);
        if (!Horizontal) turn.X = 0;
        if (turn == Vector2.Zero)
        {
            e.Send<IWheelHandler>(PointerEvent.FindHandler<IWheelHandler>(Object.Parent), static (to, e) => to.OnWheel(e));
            return;
        }
        Velocity = Vector2.Zero;
        var way = turn * WheelStep;
        MoveContent(Content.AnchoredPosition + way + Bounds().WayBack(way));
        mustReport = true;
    }

    protected internal override void OnLateFrame()
    {
        if (Content == null) return;
        // The object that forwards a drag may be destroyed before the drag ends.
        if (drag is { Dragging: false }) drag = null;

        var seconds = Math.Min(Object.World.Clock.RealFrameTime, 0.1f);
        if (seconds > 0)
        {
            if (drag is null) MoveOn(seconds);
            else if (Inertia) Velocity = Vector2.Lerp(Velocity, (Content.AnchoredPosition - contentBefore) / seconds, Math.Min(1, seconds * 10));
        }
        contentBefore = Content.AnchoredPosition;

        var bounds = Bounds();
        if (bounds == reported && !mustReport) return;
        reported = bounds;
        mustReport = false;
        Changed.Invoke(Position);
    }

    private protected override void ActivityChanged()
    {
        drag = null;
        Velocity = Vector2.Zero;
    }
}
