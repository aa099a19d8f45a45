using System.Numerics;

namespace Engine;

/// <summary>What a rectangle with a layout group or a fitter remembers between two layouts.</summary>
internal sealed class LayoutNode(LayoutSystem system, RectTransform rect)
{
    /// <summary>The size for which the content was last arranged.</summary>
    private Vector2 arrangedSize = new(float.NaN);

    public RectTransform Rect => rect;

    public LayoutGroup? Group { get; set; }

    public ContentFitter? Fitter { get; set; }

    /// <summary>It waits to be laid out.</summary>
    public bool Marked { get; set; }

    /// <summary>Its size may have changed; checked when the next layout runs.</summary>
    public bool Doubted { get; set; }

    public bool HasNewSize => rect.Size != arrangedSize;

    public static LayoutNode Of(RectTransform rect) => rect.LayoutNode ??= new LayoutNode(rect.Object.World.System<LayoutSystem>(), rect);

    public void ChildrenChanged()
    {
        if (Group is not null) system.Mark(rect);
    }

    public void Doubt() => system.Doubt(this);

    /// <summary>Measures the children, then its own group.</summary>
    public void Measure(Axis axis)
    {
        if (Group is null) return;
        if (axis == Axis.Horizontal) Group.CollectMembers();
        foreach (var member in Group.Members)
        {
            if (member.LayoutNode is { } node) node.Measure(axis);
        }
        Group.Measure(axis);
    }

    /// <summary>Gives sizes and places from here down.</summary>
    public void Arrange(Axis axis)
    {
        if (Fitter is not null) Fitter.Apply(axis);
        if (Group is not null)
        {
            Group.Arrange(axis);
            foreach (var member in Group.Members)
            {
                if (member.LayoutNode is { } node) node.Arrange(axis);
            }
        }
        if (axis == Axis.Vertical) arrangedSize = rect.Size;
    }
}
