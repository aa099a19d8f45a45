using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>The toast: one line that disappears by itself. A new message replaces the current one.</summary>
public class LifeTimeMessagePanel : UIBase
{
    private const int AbovePopups = 10;

    [Part] public Text messageText = null!;
    [Part] public RectTransform plate = null!;

    /// <summary>The plate's usual height above the middle of the screen.</summary>
    public float aboveMiddle = 290;

    /// <summary>Its height above the lower edge, for panels that want toasts there.</summary>
    public float aboveLowerEdge = 120;

    public IEnumerator ShowMessage(string message, float time)
    {
        var top = OverlapUIManager.Instance.nowTopPopupOrder;
        if (getNowCanvasOrder() <= top) setCanvasOrder(top + AbovePopups);
        messageText.Content = message;
        var isLow = OverlapUIManager.Instance.currentPanel is { ShowsToastsLow: true };
        plate.AnchoredPosition = new(0, isLow ? aboveLowerEdge - (rectTransform.Height / 2) : aboveMiddle);
        Show();
        yield return Wait.Seconds(time);
        Hide();
    }
}
