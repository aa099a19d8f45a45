using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle of the interface. Its size and place follow from the parent's rectangle at once; only layout
/// groups and content fitting wait for the end of the frame.
/// </summary>
public partial class RectTransform : Transform
{
    private Vector2 anchorMin = new(0.5f, 0.5f);
    private Vector2 anchorMax = new(0.5f, 0.5f);
    private Vector2 pivot = new(0.5f, 0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100, 100);
    private float depth;
    private Vector2 size;
    private bool sizeKnown;

    /// <summary>Where in the parent's rectangle the lower left corner is tied, from 0 to 1 each way.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => SetExtent(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => SetExtent(ref anchorMax, value); }

    /// <summary>The point of the rectangle that its position refers to; setting it changes no other value.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>The pivot's distance from the anchors.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Set(ref anchoredPosition, value); }

    /// <summary>How much larger the rectangle is than the one that the anchors span.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => SetExtent(ref sizeDelta, value); }

    /// <summary>The lower left corner's distance from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>The upper right corner's distance from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    public Vector2 Size
    {
        get
        {
            if (sizeKnown) return size;
            size = sizeDelta + (anchorMax - anchorMin) * ParentSize;
            sizeKnown = true;
            return size;
        }
        set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize;
    }

    public float Width { get => Size.X; set => Size = new Vector2(value, Size.Y); }

    public float Height { get => Size.Y; set => Size = new Vector2(Size.X, value); }

    /// <summary>The rectangle about its own pivot: lower left corner and size.</summary>
    public (Vector2 Min, Vector2 Size) LocalRect => (-Size * pivot, Size);

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + anchoredPosition, depth);
        set
        {
            depth = value.Z;
            anchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
            Invalidate();
        }
    }

    private Vector2 ParentSize => Parent is RectTransform parent ? parent.Size : Vector2.Zero;

    /// <summary>Where the anchored position counts from, relative to the parent's pivot.</summary>
    private Vector2 AnchorPoint
    {
        get
        {
            if (Parent is not RectTransform parent) return Vector2.Zero;
            var between = anchorMin + (anchorMax - anchorMin) * pivot;
            return (between - parent.Pivot) * parent.Size;
        }
    }

    /// <summary>Ties all four sides to the parent's, at the given distances inwards.</summary>
    public void Fill(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new Vector2(left, bottom);
        OffsetMax = new Vector2(-right, -top);
    }

    /// <summary>Lower left, upper left, upper right, lower right, in the world.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var (min, extent) = LocalRect;
        var max = min + extent;
        corners[0] = TransformPoint(new Vector3(min, 0));
        corners[1] = TransformPoint(new Vector3(min.X, max.Y, 0));
        corners[2] = TransformPoint(new Vector3(max, 0));
        corners[3] = TransformPoint(new Vector3(max.X, min.Y, 0));
    }

    internal override void CopyPlaceFrom(Transform other)
    {
        if (other is RectTransform rect)
        {
            anchorMin = rect.anchorMin;
            anchorMax = rect.anchorMax;
            pivot = rect.pivot;
            anchoredPosition = rect.anchoredPosition;
            sizeDelta = rect.sizeDelta;
            depth = rect.depth;
        }
        base.CopyPlaceFrom(other);
    }

    private protected override bool ForgetDerived()
    {
        var known = sizeKnown;
        sizeKnown = false;
        if (known && LayoutNode is not null) LayoutNode.Doubt();
        return base.ForgetDerived() | known;
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Invalidate();
    }
}
