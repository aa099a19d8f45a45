using System.Numerics;

namespace Engine;

/// <summary>What a rectangle tells the layout groups around it.</summary>
public partial class RectTransform
{
    /// <summary>Only rectangles that had a layout group or a fitter have one.</summary>
    internal LayoutNode? LayoutNode { get; set; }

    internal override void ChildSwitched() => LayoutNode?.ChildrenChanged();

    private protected override void ChildrenChanged()
    {
        base.ChildrenChanged();
        LayoutNode?.ChildrenChanged();
    }

    /// <summary>Stores a number that the size follows from.</summary>
    private void SetExtent(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        Set(ref field, value);
        if (Parent is RectTransform { LayoutNode: { } above }) above.ChildrenChanged();
    }
}
