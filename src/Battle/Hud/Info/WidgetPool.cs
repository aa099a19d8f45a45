using Engine;

namespace ZarnGame.Battle;

/// <summary>Copies of one widget for a row or list of changing length: they are hidden and kept, never destroyed.</summary>
internal sealed class WidgetPool<T>(T pattern, Transform parent) where T : Component
{
    private readonly List<T> widgets = [];

    /// <summary>How many are in use.</summary>
    public int Count { get; private set; }

    public IEnumerable<T> Shown => widgets.Take(Count);

    /// <summary>Starts anew; what isn't taken again is hidden by <see cref="HideRest"/>.</summary>
    public void Restart() => Count = 0;

    public T Next()
    {
        if (Count == widgets.Count) widgets.Add(SceneObject.Instantiate(pattern, parent));
        var widget = widgets[Count++];
        widget.Object.Active = true;
        return widget;
    }

    public void HideRest()
    {
        foreach (var widget in widgets.Skip(Count)) widget.Object.Active = false;
    }
}
