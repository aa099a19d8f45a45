namespace Engine;

public enum Fit
{
    /// <summary>The size stays as it is set.</summary>
    None,
    Min,
    Preferred,
}

/// <summary>Makes its rectangle as large as its own content asks for; it grows away from its pivot.</summary>
[NeedsRect]
public class ContentFitter : Component
{
    private Fit width;
    private Fit height;

    public Fit FitWidth { get => width; set => Set(ref width, value); }

    public Fit FitHeight { get => height; set => Set(ref height, value); }

    /// <summary>The size that a rectangle has, or will have once its fitter has done its work.</summary>
    internal static float SizeOf(RectTransform rect, Axis axis)
    {
        if (rect.LayoutNode?.Fitter is { } fitter && fitter.ModeOf(axis) != Fit.None) return fitter.Wanted(axis);
        return rect.Size[(int)axis];
    }

    internal void Apply(Axis axis)
    {
        if (ModeOf(axis) == Fit.None) return;
        var size = Object.Rect.Size;
        size[(int)axis] = Wanted(axis);
        Object.Rect.Size = size;
    }

    private protected override void ActivityChanged()
    {
        var node = LayoutNode.Of(Object.Rect);
        if (IsActiveAndEnabled) node.Fitter = this;
        else if (ReferenceEquals(node.Fitter, this)) node.Fitter = null;
        Layout.Changed(this);
    }

    private Fit ModeOf(Axis axis) => axis == Axis.Horizontal ? width : height;

    private float Wanted(Axis axis)
    {
        var wish = SizeWish.Of(Object.Rect, axis);
        return ModeOf(axis) == Fit.Min ? wish.Min : wish.Preferred;
    }

    private void Set(ref Fit field, Fit value)
    {
        if (field == value) return;
        field = value;
        if (IsActiveAndEnabled) Layout.Changed(this);
    }
}
