namespace Engine;

/// <summary>A component with a preferred size. It must call <see cref="Layout.Changed"/> when that changes, because the size is cached.</summary>
public interface ILayoutElement
{
    /// <summary>Widths are asked for first; the height may depend on the width that the object then has.</summary>
    SizeWish Wish(Axis axis);

    int LayoutPriority => 0;
}
