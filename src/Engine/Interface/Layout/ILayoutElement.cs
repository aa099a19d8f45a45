namespace Engine;

/// <summary>
/// A component that knows how large its object wants to be. When the answer changes it calls
/// <see cref="Layout.Changed"/>, for nobody asks again before.
/// </summary>
public interface ILayoutElement
{
    /// <summary>Widths are asked for first; the height may depend on the width that the object then has.</summary>
    SizeWish Wish(Axis axis);

    int LayoutPriority => 0;
}
