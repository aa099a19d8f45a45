/*
 * Turns log records into rows of the chat list. AddEntry takes an object from the pool that suits
 * the log, fills it and records it in logObjects; RemoveEntry gives it back. RefreshEntries fills
 * in again only what depends on the union's data and leaves the rows in place. A sender is looked
 * up among the members first, then in playerSmallTable, and otherwise asked for, and the answer
 * redraws that sender's rows.
 */
using Engine;

namespace ZarnGame.Client;

// Takes entries from their pools and fills them.
public partial class ChatSubPanel
{
    [Part] public ObjectPool chatPool = null!;
    [Part] public ObjectPool selfChatPool = null!;
    [Part] public ObjectPool systemLogPool = null!;
    [Part] public ObjectPool pendingLogPool = null!;

    /// <summary>
    /// Keyed by LogKey. Each entry remembers its pool, so RemoveEntry needn't work out the log's
    /// type again.
    /// </summary>
    [NotCopied] private readonly Dictionary<int, Entry> logObjects = [];

    /// <summary>Senders who are no members any more.</summary>
    [NotCopied] private readonly Dictionary<string, SmallPlayerData> playerSmallTable = [];

    /// <summary>How many logs have an entry in the list.</summary>
    public int EntryCount => logObjects.Count;

    private void AddEntry(UnionLogData log, int place)
    {
        var pool = log switch
        {
            UnionSystemLogData => systemLogPool,
            UnionPendingLogData => pendingLogPool,
            _ => UnionUIHelper.Instance.IsSelf(log.SenderKey) ? selfChatPool : chatPool,
        };
        var view = pool.GetObject();
        var entry = logObjects[log.LogKey] = new Entry(log, pool, view.Rect, view.Find("Body")!);
        view.Transform.SetParent(logPanel, keepWorldPlace: false);
        // SetParent has already counted the new row, so the last index is ChildCount - 1. AddLog
        // passes the count from before: with 5 children, place 5 makes the row the sixth and last.
        view.Transform.SiblingIndex = Math.Min(place, logPanel.ChildCount - 1);
        // OnScrollValueChange may have switched the body off before the object went back to its
        // pool.
        view.Active = entry.Body.Active = true;
        if (log is UnionChatLogData line) view.GetComponent<ChatPrefabBase>()!.SetMessage(line);
        if (log is UnionSystemLogData notice) view.GetComponent<SystemLogPrefab>()!.Init(notice);
        ShowChangingParts(entry);
    }

    private void RemoveEntry(int logKey)
    {
        // Logs on pages not loaded yet have no entry; for them this does nothing.
        if (!logObjects.Remove(logKey, out var entry)) return;
        entry.Rect.Object.Active = false;
        entry.Pool.DestroyObject(entry.Rect.Object);
    }

    /// <summary>Gifts, requests, applications and senders follow the union's data.</summary>
    private void RefreshEntries()
    {
        foreach (var entry in logObjects.Values)
        {
            ShowChangingParts(entry);
            if (entry.Rect.GetComponent<ChatPrefabBase>() is { messageObject: { } message }) message.RefreshSelf();
        }
        ShowNotReceiveSharedGiftObject();
    }

    private void ShowChangingParts(Entry entry)
    {
        if (entry.Log is UnionPendingLogData application) entry.Rect.GetComponent<UnionPendingLogPrefab>()!.Init(application);
        if (entry.Log is UnionChatLogData line) entry.Rect.GetComponent<ChatPrefabBase>()!.UpdateUI(SenderOf(line), line.LogTime);
    }

    /// <summary>Until a former member's data has arrived, the name in the log stands in.</summary>
    private SmallPlayerData SenderOf(UnionLogData log)
    {
        var key = log.SenderKey;
        if (Union is { unionDB: { } record } && Union.unionMembers.TryGetValue(key, out var member)) return member.GetSmallData(record);
        if (playerSmallTable.TryGetValue(key, out var known)) return known;
        // Stored before the lookup starts, so further lines of the same sender end at the check
        // above: three lines cause one lookup. It also stays if nobody is found.
        known = playerSmallTable[key] = new SmallPlayerData { playerKey = key, tinyData = new() { playerKey = key, playerName = log.SenderName } };
        ChatLookups.Instance.FindPlayer(key, found =>
        {
            if (this == null || found is null) return;
            playerSmallTable[key] = found;
            foreach (var entry in logObjects.Values.Where(entry => entry.Log.SenderKey == key)) ShowChangingParts(entry);
        });
        return known;
    }

    /// <param name="Body">All that the entry draws; it is switched off outside the view.</param>
    private sealed record Entry(UnionLogData Log, ObjectPool Pool, RectTransform Rect, SceneObject Body);
}
