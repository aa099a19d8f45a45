using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A visual of the interface. It fills its rectangle, whose upper left corner is the drawing's origin.</summary>
public abstract class Graphic : Visual, ILayoutElement
{
    /// <summary>The pointer can hit it; what lies behind is covered, however transparent it is.</summary>
    public bool TakesHits { get; set; } = true;

    /// <summary>It is there to keep clicks from what lies under it, so the screen check accepts that it does.</summary>
    public bool Blocks { get; set; }

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>The canvas that draws it.</summary>
    public Canvas? Canvas => Object.GetComponentInParent<Canvas>(includeInactive: true);

    /// <summary>The size it would like to have: layout groups and fitting ask for it.</summary>
    public virtual Vector2 PreferredSize => Vector2.Zero;

    public virtual SizeWish Wish(Axis axis) => new(0, PreferredSize[(int)axis]);

    /// <summary>Call when the preferred size has changed.</summary>
    protected void WishChanged()
    {
        if (IsActiveAndEnabled) Layout.Changed(this);
    }

    private protected override void ActivityChanged() => Layout.Changed(this);

    /// <summary>The rectangle as the drawing sees it: from 0, 0 to its size.</summary>
    protected SKRect Area => RectPlane.Area(Transform);

    protected internal override SKRect DrawnArea => Area;

    internal override SKPoint Origin => RectPlane.Origin(Transform);
}
