using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>One veil of the mask, with a canvas of its own to lie right beneath its popup.</summary>
[NeedsRect]
public class BlackSubPanel : Component
{
    private const int UsualAlpha = 166;

    public List<RawImage> screenShotObjects = [];
    [Part] public Image bgImage = null!;
    [NotCopied] private Canvas? currentCanvas;

    public void SetLayerAndColor(int order, SKColor bgImageColor, int numberOfblur)
    {
        setCanvasOrder(order - OverlapUIManager.BLACK_PANEL_REMOVE_ORDER);
        bgImage.Color = Tinted(bgImageColor);
        for (var i = 0; i < screenShotObjects.Count; i++) screenShotObjects[i].Object.Active = i < numberOfblur;
    }

    public void setCanvasOrder(int orderValue)
    {
        initCanvas();
        currentCanvas!.Order = orderValue;
    }

    public void initCanvas()
    {
        if (currentCanvas == null) currentCanvas = GetComponent<Canvas>();
        if (currentCanvas == null) currentCanvas = Object.AddComponent<Canvas>();
        currentCanvas.HasOwnOrder = true;
    }

    /// <summary>The look has no black: a black veil uses the sprite's night colour instead, at the same relative strength.</summary>
    private static SKColor Tinted(SKColor color) => color.WithAlpha(255) == SKColors.Black
        ? SKColors.White.WithAlpha((byte)Math.Min(255, color.Alpha * 255 / UsualAlpha))
        : color;
}
