using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Room that a group keeps free at its sides.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }

    /// <summary>Reads one number for all sides, or left, top, right and bottom.</summary>
    public static Padding Parse(string text)
    {
        if (float.TryParse(text, CultureInfo.InvariantCulture, out var all)) return new Padding(all);
        var sides = TextValues.Numbers(text, 4);
        return new Padding(sides[0], sides[1], sides[2], sides[3]);
    }

    internal float Before(Axis axis) => axis == Axis.Horizontal ? Left : Top;

    internal float Along(Axis axis) => axis == Axis.Horizontal ? Left + Right : Top + Bottom;
}

/// <summary>
/// Gives its active children their places, from the upper left corner on. Switched off, it leaves them where
/// they are and free to move.
/// </summary>
[NeedsRect]
public abstract class LayoutGroup : Component, ILayoutElement
{
    private static readonly Vector2 UpperLeft = new(0, 1);

    private readonly List<RectTransform> members = [];
    private readonly SizeWish[] wishes = new SizeWish[2];
    private Padding padding;
    private Alignment alignment;

    public Padding Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children stand when there is more room than they take.</summary>
    public Alignment Alignment { get => alignment; set => Set(ref alignment, value); }

    internal List<RectTransform> Members => members;

    protected RectTransform Rect => Object.Rect;

    /// <summary>What the children needed when they were last measured.</summary>
    public SizeWish Wish(Axis axis) => wishes[(int)axis];

    internal void Measure(Axis axis) => wishes[(int)axis] = MeasureMembers(axis);

    /// <summary>Gives the children sizes and places along one axis, within the size that the group has.</summary>
    internal abstract void Arrange(Axis axis);

    internal void CollectMembers()
    {
        members.Clear();
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.GetChild(i);
            // A child that is about to be destroyed gives up its space immediately.
            if (child is RectTransform rect && child.Object.ActiveInHierarchy && !child.Object.Dying && !IsIgnored(child.Object)) members.Add(rect);
        }
    }

    internal static bool IsIgnored(SceneObject child) => child.GetComponent<LayoutElement>() is { IgnoreLayout: true, IsActiveAndEnabled: true };

    private protected abstract SizeWish MeasureMembers(Axis axis);

    private protected override void ActivityChanged()
    {
        var node = LayoutNode.Of(Object.Rect);
        if (IsActiveAndEnabled) node.Group = this;
        else if (ReferenceEquals(node.Group, this)) node.Group = null;
        Layout.Changed(this);
    }

    /// <summary>Puts a child at a distance from the left or upper side, and sizes it when asked to.</summary>
    private protected static void Place(RectTransform child, Axis axis, float offset, float size, bool resize)
    {
        if (child.AnchorMin != UpperLeft || child.AnchorMax != UpperLeft)
        {
            var kept = child.Size;
            child.AnchorMin = child.AnchorMax = UpperLeft;
            child.SizeDelta = kept;
        }
        if (resize)
        {
            var extent = child.SizeDelta;
            extent[(int)axis] = size;
            child.SizeDelta = extent;
        }
        var place = child.AnchoredPosition;
        if (axis == Axis.Horizontal) place.X = offset + (size * child.Pivot.X);
        else place.Y = -offset - (size * (1 - child.Pivot.Y));
        child.AnchoredPosition = place;
    }

    /// <summary>Where the children begin when together they need this much.</summary>
    private protected float StartOf(Axis axis, float needed)
    {
        var free = Rect.Size[(int)axis] - padding.Along(axis) - needed;
        return padding.Before(axis) + (free * ShareBefore(axis));
    }

    /// <summary>How much of the free room stands before the children: 0, a half or 1.</summary>
    private protected float ShareBefore(Axis axis) => (axis == Axis.Horizontal ? (int)alignment % 3 : (int)alignment / 3) * 0.5f;

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (IsActiveAndEnabled) Layout.Changed(this);
    }
}
