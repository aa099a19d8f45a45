namespace Engine;

/// <summary>Overrides the size that its object's text or image asks for. Negative values don't override.</summary>
[NeedsRect]
public class LayoutElement : Component, ILayoutElement
{
    private float minWidth = -1;
    private float minHeight = -1;
    private float preferredWidth = -1;
    private float preferredHeight = -1;
    private float flexibleWidth = -1;
    private float flexibleHeight = -1;
    private bool ignoreLayout;

    public float MinWidth { get => minWidth; set => Set(ref minWidth, value); }

    public float MinHeight { get => minHeight; set => Set(ref minHeight, value); }

    public float PreferredWidth { get => preferredWidth; set => Set(ref preferredWidth, value); }

    public float PreferredHeight { get => preferredHeight; set => Set(ref preferredHeight, value); }

    public float FlexibleWidth { get => flexibleWidth; set => Set(ref flexibleWidth, value); }

    public float FlexibleHeight { get => flexibleHeight; set => Set(ref flexibleHeight, value); }

    /// <summary>The parent's layout group skips this object.</summary>
    public bool IgnoreLayout { get => ignoreLayout; set => Set(ref ignoreLayout, value); }

    public int LayoutPriority => 1;

    public SizeWish Wish(Axis axis) => axis == Axis.Horizontal
        ? new SizeWish(minWidth, preferredWidth, flexibleWidth)
        : new SizeWish(minHeight, preferredHeight, flexibleHeight);

    private protected override void ActivityChanged()
    {
        Layout.Changed(this);
        // The parent group has to close or open the gap of an ignored object.
        if (Transform.Parent is { } around) around.ChildSwitched();
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (IsActiveAndEnabled) ActivityChanged();
    }
}
