using Engine;

namespace ZarnGame.Unseen;

/// <summary>Hides the endless glow of a card while a popup lies over it.</summary>
public class CloseLegendaryEffectWhenNotAtTop : Component
{
    [Part] public Animator legendaryAnimator = null!;
    [NotCopied] private bool isShowing = true;
    [NotCopied] private int nowOrder = -1;
    [NotCopied] private Canvas? topOfCanvas;
    [NotCopied] private bool hasFoundCanvas;

    /// <summary>The order of the canvas that holds the card, looked up until it has one.</summary>
    public int GetNowOrder
    {
        get
        {
            if (nowOrder >= 1) return nowOrder;
            if (!hasFoundCanvas) topOfCanvas = Object.GetComponent<Canvas>() is { } own ? own : Object.OrderedCanvasAbove();
            hasFoundCanvas = true;
            return nowOrder = topOfCanvas == null ? 0 : topOfCanvas.Order;
        }
    }

    protected override void OnFrame()
    {
        var isOnTop = GetNowOrder >= Screens.nowTopPopupOrder;
        if (isOnTop == isShowing) return;
        isShowing = isOnTop;
        legendaryAnimator.Object.Active = isOnTop;
    }
}
