using Engine;

namespace ZarnGame.Client;

/// <summary>What a chat line shows. By itself it is a bubble that fits its text.</summary>
[NeedsRect]
public class MessageObjectBase : Component
{
    public Text? messageText;

    /// <summary>The width at which a bubble's text wraps.</summary>
    public float widestText = 720;

    /// <summary><c>null</c> for a private message, whose text is always shown as it is.</summary>
    [NotCopied] private UnionChatLogData? log;

    public void Init(UnionChatLogData logData)
    {
        log = logData;
        SubInit(logData);
    }

    public void Init(string senderName, string message)
    {
        log = null;
        SubInit(senderName, message);
    }

    /// <summary>Draws the object again after the union's data has changed. Its size stays.</summary>
    public virtual void RefreshSelf() { }

    protected virtual void SubInit(UnionChatLogData logData) => SubInit(logData.SenderName, logData.Message);

    protected virtual void SubInit(string senderName, string message)
    {
        if (messageText == null) return;
        var (bubble, padding) = (Object.Rect, -messageText.Object.Rect.SizeDelta);
        messageText.Content = log?.TextFor(message) ?? message;
        bubble.Width = Math.Min(MathF.Ceiling(messageText.PreferredWidth) + 2, widestText) + padding.X;
        bubble.Height = MathF.Ceiling(messageText.PreferredHeight) + padding.Y;
    }

    /// <summary>For objects whose link carries a remark: the line is left out if there is none.</summary>
    /// <param name="height">The object's height without the line.</param>
    protected void SetMessage(string message, float height)
    {
        const int LongestRemark = 60;
        message = log?.TextFor(message) ?? message;
        messageText!.Content = message.Length > LongestRemark ? message[..LongestRemark] + "…" : message;
        messageText.Object.Active = message.Length > 0;
        Object.Rect.Height = height + (message.Length > 0 ? messageText.Object.Rect.Height : 0);
    }
}
