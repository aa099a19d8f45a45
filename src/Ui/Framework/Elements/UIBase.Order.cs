using Engine;

namespace ZarnGame.Ui;

/// <summary>The element's place among the canvases of the screen.</summary>
public abstract partial class UIBase
{
    [NotCopied] protected Canvas? currentCanvas;

    /// <summary>The order that the template gives; 0 when it has no canvas.</summary>
    [NotCopied] internal int presaveCanvasOrder;

    /// <summary>Takes or makes an own canvas, and lets it stand in the common order by itself.</summary>
    public void initCanvas(bool forceCreate)
    {
        if (currentCanvas == null && forceCreate)
        {
            currentCanvas = GetComponent<Canvas>();
            if (currentCanvas == null) currentCanvas = Object.AddComponent<Canvas>();
        }
        if (currentCanvas != null) currentCanvas.HasOwnOrder = true;
    }

    public void setCanvasOrder(int orderValue)
    {
        initCanvas(true);
        currentCanvas!.Order = orderValue;
    }

    /// <summary>The template's order, else the present one.</summary>
    public int getCanvasOrder() => presaveCanvasOrder > 0 ? presaveCanvasOrder : getNowCanvasOrder();

    public int getNowCanvasOrder()
    {
        initCanvas(false);
        return Object.GetComponentInParent<Canvas>(includeInactive: true) is { } canvas ? canvas.Order : 0;
    }

    public int getPresaveCanvasOrder() => presaveCanvasOrder;
}
