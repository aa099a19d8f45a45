/*
 * Keeps the union's log in step with the server, one entry at a time or as a whole. Each handler
 * changes the stored dictionary first, and its Show then passes the same change to the chat panel.
 */
namespace ZarnGame.Client;

public sealed class AddUnionLogEventHandler : UnionEventHandler<AddUnionLogEvent>
{
    /// <summary>
    /// TryAdd refuses a key that is already there, so a repeated event reports no change. True also
    /// means that the log isn't null, which Show relies on.
    /// </summary>
    protected override bool Store(AddUnionLogEvent added) => Union.hasUnionData && added.log is { } log && Union.unionLogData.TryAdd(log.LogKey, log);

    protected override void Show(AddUnionLogEvent added, UnionPanel panel) => panel.ChatSubPanel.AddLog(added.log!);
}

public sealed class ReplaceUnionLogEventHandler : UnionEventHandler<ReplaceUnionLogEvent>
{
    protected override bool Store(ReplaceUnionLogEvent replaced)
    {
        // Replaces known entries only; an unknown key is refused, not added.
        if (replaced.log is not { } log || !Union.unionLogData.ContainsKey(log.LogKey)) return false;
        Union.unionLogData[log.LogKey] = log;
        return true;
    }

    protected override void Show(ReplaceUnionLogEvent replaced, UnionPanel panel) => panel.ChatSubPanel.ReplaceLog(replaced.log!);
}

public sealed class RemoveUnionLogEventHandler : UnionEventHandler<RemoveUnionLogEvent>
{
    protected override bool Store(RemoveUnionLogEvent removed) => Union.unionLogData.Remove(removed.logKey);

    protected override void Show(RemoveUnionLogEvent removed, UnionPanel panel) => panel.ChatSubPanel.RemoveLog(removed.logKey);
}

public sealed class UpdateUnionLogEventHandler : UnionEventHandler<UpdateUnionLogEvent>
{
    protected override bool Store(UpdateUnionLogEvent update)
    {
        // An event without logs keeps the present ones, yet still counts as stored.
        if (update.log is { } logs) Union.unionLogData = logs;
        return true;
    }

    protected override void Show(UpdateUnionLogEvent update, UnionPanel panel) => panel.ChatSubPanel.UpdateLogPanel();
}
