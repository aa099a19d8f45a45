namespace Engine;

/// <summary>Layout groups and fitters are updated once per frame, before drawing. Use this class to update them sooner.</summary>
public static class Layout
{
    /// <summary>Settles everything that has changed, on all canvases, at once.</summary>
    public static void UpdateNow() => World.Current.System<LayoutSystem>().Settle();

    /// <summary>Lays out this object and all below it at once, changed or not, children first.</summary>
    public static void UpdateNow(Transform below) => World.Current.System<LayoutSystem>().Redo(below);

    /// <summary>To be called by a component whose <see cref="ILayoutElement.Wish"/> has changed.</summary>
    public static void Changed(Component element)
    {
        if (element.Object.ActiveInHierarchy && element.Transform is RectTransform rect) element.Object.World.System<LayoutSystem>().Mark(rect);
    }
}
