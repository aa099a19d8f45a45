using Engine;

namespace ZarnGame.Unseen;

/// <summary>Keeps its canvas right above the one around it, whatever order that gets.</summary>
public class SetCanvasOrderByOffset : Component
{
    public int offset = 1;
    [NotCopied] private Canvas? mCanvas;

    protected override void OnCreated()
    {
        mCanvas = GetComponent<Canvas>();
        if (mCanvas != null) mCanvas.HasOwnOrder = true;
    }

    protected override void OnFrame()
    {
        if (mCanvas == null || Object.OrderedCanvasAbove() is not { } above) return;
        mCanvas.Order = above.Order + offset;
        if (mCanvas.SortingLayer != above.SortingLayer) mCanvas.SortingLayer = above.SortingLayer;
    }
}
