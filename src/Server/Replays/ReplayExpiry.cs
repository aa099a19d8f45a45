namespace ZarnGame.Server;

/// <summary>
/// Deletes old replays every night; <see cref="ServerOptions.ReplaysKept"/> says when they are old. Those that somebody has shared stay, and those that
/// a list shows.
/// </summary>
internal sealed class ReplayExpiry() : DailyJob(TimeSpan.FromHours(5))
{
    /// <summary>Players are served in between.</summary>
    private const int AtOnce = 20;

    private ReplayTable Replays => Get<ReplayTable>();

    public override void Settle(DateTime due)
    {
        HashSet<int> listed = [.. Server.All<IReplayKeeper>().SelectMany(static keeper => keeper.ListedReplays)];
        Server.Post(() => DeleteOld(after: 0, listed));
    }

    private void DeleteOld(int after, HashSet<int> listed)
    {
        var oldest = Now - Server.Options.ReplaysKept;
        var old = Replays.Keys($"WHERE finished < {oldest} AND shares = 0 AND key > {after} ORDER BY key LIMIT {AtOnce}");
        foreach (var key in old.Where(key => !listed.Contains(key) && !IsOnOwnList(key))) Get<ReplayStore>().Remove(key);
        if (old.Count == AtOnce) Server.Post(() => DeleteOld(old[^1], listed));
    }

    /// <summary>The latest battles of each player stay, however long ago they were.</summary>
    private bool IsOnOwnList(int replayKey) => Replays.Peek(replayKey)!.players.Values.Any(player =>
        !player.isAI && Get<ReplayMarkTable>().FoughtBy(player.playerAccountId, ReplayStore.OwnList).Contains(replayKey));
}

/// <summary>A feature that shows replays in a list, a board or a bracket.</summary>
public interface IReplayKeeper
{
    /// <summary>The keys of those that can be opened there now.</summary>
    IEnumerable<int> ListedReplays { get; }
}
