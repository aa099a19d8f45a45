using Engine;

namespace ZarnGame.Ui;

public static class CanvasOrders
{
    /// <summary>The nearest canvas around an object that has a place of its own in the common order.</summary>
    public static Canvas? OrderedCanvasAbove(this SceneObject thing)
    {
        for (var at = thing.Parent; at is not null; at = at.Parent)
        {
            if (at.GetComponent<Canvas>() is { } canvas && (canvas.HasOwnOrder || canvas.IsOnTop)) return canvas;
        }
        return null;
    }
}
