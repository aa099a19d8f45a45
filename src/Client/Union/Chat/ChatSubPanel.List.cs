using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// The list stands on the view's lower edge, so older pages grow upwards without moving what is seen. It is kept only while the tab is shown.
public partial class ChatSubPanel
{
    private const int numOfLogsPerUpdate = 10;

    /// <summary>The next page is loaded, and entries are drawn, this far outside the view.</summary>
    private const float Margin = 200;

    private const float AtBottomWithin = 8;

    [Part] public ScrollView scrollRect = null!;
    [Part] public RectTransform logPanel = null!;
    [Part] public SceneObject toBottomButton = null!;
    [Part] public SceneObject newMsgObjInLog = null!;
    [Part] public SceneObject newMsgObjHint = null!;

    /// <summary>The log without its card requests, oldest first: keys grow with time.</summary>
    [NotCopied] private List<UnionLogData> logs = [];

    /// <summary>The logs before this index have no entry yet.</summary>
    [NotCopied] private int firstShownIndex;

    /// <summary>The player's read time before they were shown what is new, which moves the real one on.</summary>
    [NotCopied] private DateTime readUpTo;

    [NotCopied] private Tween? shake;

    public bool IsAtBottom => ScrolledUp <= AtBottomWithin;

    private float ScrolledUp => -logPanel.AnchoredPosition.Y;

    private float ViewHeight => scrollRect.Object.Rect.Height;

    /// <summary>Builds the list anew: its newest page, and more if the player has scrolled up.</summary>
    public void UpdateLogPanel()
    {
        if (!isShow) return;
        var oldest = IsAtBottom ? int.MaxValue : logObjects.Keys.DefaultIfEmpty(int.MaxValue).Min();
        if (NotReadMessageAmount() > 0)
        {
            readUpTo = Player.playerDBEntity!.LastReadUnionMsgTime;
            newMsgObjHint.Active = true;
        }
        KeepingView(() =>
        {
            foreach (var key in logObjects.Keys.ToList()) RemoveEntry(key);
            newMsgObjInLog.Active = false;
            UpdateLogData();
            AddLogDescending(Math.Max(numOfLogsPerUpdate, logs.Count(log => log.LogKey >= oldest)));
        });
    }

    public void ScrollToBottom() => ScrollUpBy(0);

    public void AddLog(UnionLogData log)
    {
        if (!isShow) return;
        if (!logObjects.ContainsKey(log.LogKey)) KeepingView(() => AddEntry(log, logPanel.ChildCount));
        newMsgObjHint.Active = !IsAtBottom;
        MarkAsRead();
    }

    public void ReplaceLog(UnionLogData log)
    {
        if (!isShow) return;
        var place = logObjects.TryGetValue(log.LogKey, out var old) ? old.Rect.SiblingIndex : -1;
        KeepingView(() =>
        {
            RemoveEntry(log.LogKey);
            if (place >= 0) AddEntry(log, place);
        });
    }

    public void RemoveLog(int logKey)
    {
        if (isShow) KeepingView(() => RemoveEntry(logKey));
    }

    /// <summary>Loads the pages up to a log, scrolls it to the middle and shakes it, as it may be in view already. An unknown key does nothing.</summary>
    public void ShowDesireLogByLogKey(int logKey)
    {
        if (logs.FindIndex(log => log.LogKey == logKey) is not (>= 0 and var index)) return;
        AddLogDescending(firstShownIndex - index);
        var entry = logObjects[logKey].Rect;
        ScrollUpBy(Math.Clamp(BottomOf(entry) + (entry.Height - ViewHeight) / 2, 0, Math.Max(0, logPanel.Height - ViewHeight)));
        shake?.Complete();
        shake = logObjects[logKey].Body.Transform.TweenShake(new Vector3(20, 0, 0), 0.6f);
    }

    protected override void OnFrame()
    {
        if (firstShownIndex > 0 && logPanel.Height - ScrolledUp - ViewHeight < Margin) AddLogDescending(numOfLogsPerUpdate);
    }

    private void UpdateLogData()
    {
        logs = [.. Union.unionLogData.Values.Where(static log => log is not UnionCardRequestLogData).OrderBy(static log => log.LogKey)];
        firstShownIndex = logs.FindIndex(log => logObjects.ContainsKey(log.LogKey)) is >= 0 and var oldest ? oldest : logs.Count;
    }

    private void AddLogDescending(int count)
    {
        for (; count > 0 && firstShownIndex > 0; count--) AddEntry(logs[--firstShownIndex], 0);
        PlaceNewMsgObject();
        Arrange();
    }

    /// <summary>The marker stands between the newest read entry and the first unread one, once both are in the list.</summary>
    private void PlaceNewMsgObject()
    {
        var newestRead = logs.FindLastIndex(log => log.LogTime <= readUpTo);
        if (newMsgObjInLog.Active || newestRead < firstShownIndex || newestRead == logs.Count - 1) return;
        if (UnionUIHelper.Instance.IsSelf(logs[newestRead + 1].SenderKey) || !logObjects.TryGetValue(logs[newestRead].LogKey, out var read)) return;
        newMsgObjInLog.Transform.SetAsLastSibling();
        newMsgObjInLog.Transform.SiblingIndex = read.Rect.SiblingIndex + 1;
        newMsgObjInLog.Active = true;
    }

    /// <summary>Makes a change of the list. The view stays at the bottom if it was there, and otherwise on the entries that it shows.</summary>
    private void KeepingView(Action change)
    {
        var seen = IsAtBottom ? [] : logObjects.Values.Where(entry => IsNear(entry.Rect, 0))
            .Select(entry => (entry.Log.LogKey, Bottom: BottomOf(entry.Rect))).ToList();
        change();
        UpdateLogData();
        Layout.UpdateNow(logPanel);
        var (anchor, before) = seen.Find(kept => logObjects.ContainsKey(kept.LogKey));
        if (logObjects.TryGetValue(anchor, out var entry)) logPanel.AnchoredPosition -= new Vector2(0, BottomOf(entry.Rect) - before);
        ShowNotReceiveSharedGiftObject();
        OnScrollValueChange();
    }

    private void Arrange()
    {
        Layout.UpdateNow(logPanel);
        OnScrollValueChange();
    }

    private void ScrollUpBy(float distance)
    {
        scrollRect.Velocity = Vector2.Zero;
        logPanel.AnchoredPosition = new Vector2(0, -distance);
        OnScrollValueChange();
    }

    private void OnScrollValueChange()
    {
        toBottomButton.Active = !IsAtBottom;
        if (IsAtBottom) newMsgObjHint.Active = false;
        foreach (var entry in logObjects.Values) entry.Body.Active = IsNear(entry.Rect, Margin);
    }

    private bool IsNear(RectTransform entry, float margin) =>
        BottomOf(entry) - ScrolledUp is var bottom && bottom < ViewHeight + margin && bottom + entry.Height > -margin;

    /// <summary>The distance of an entry's lower edge from the list's.</summary>
    private static float BottomOf(RectTransform entry) => entry.LocalPosition.Y + entry.LocalRect.Min.Y;
}
