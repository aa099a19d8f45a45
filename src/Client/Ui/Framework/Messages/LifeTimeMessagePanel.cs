using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>The toast: one line that goes by itself. There is one, and a new message takes its place.</summary>
public class LifeTimeMessagePanel : UIBase
{
    private const int AbovePopups = 10;

    [Part] public Text messageText = null!;

    public IEnumerator ShowMessage(string message, float time)
    {
        var top = OverlapUIManager.Instance.nowTopPopupOrder;
        if (getNowCanvasOrder() < top) setCanvasOrder(top + AbovePopups);
        messageText.Content = message;
        Show();
        yield return Wait.Seconds(time);
        Hide();
    }
}
