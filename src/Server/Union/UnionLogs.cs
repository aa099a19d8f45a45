using System.Globalization;

namespace ZarnGame.Server;

/// <summary>Writes a union's log and tells its members. Key, union, time and sender of an entry are always the server's.</summary>
public sealed class UnionLogs : ServerService
{
    /// <summary>Applications don't count: they stay until they are decided, and have a limit of their own.</summary>
    public const int Capacity = 200;

    /// <param name="parameters">As <see cref="UnionLogConverter"/> reads them for this kind.</param>
    /// <param name="time">For what computer members did while nobody looked; the default is now.</param>
    public UnionLogData Add(UnionRecord union, PlayerDBEntity sender, ChatLogType kind, string[] parameters, DateTime? time = null)
    {
        var logs = union.Data.unionLogData;
        var row = RowOf(union, sender, kind, parameters);
        row.Key = checked((int)Get<CounterTable>().Next("union logs"));
        // Times must not run against the keys.
        if (time is { } past) row.LogTime = logs.Values.Select(static earlier => earlier.LogTime).Append(past).Max();

        var log = logs[row.Key] = UnionLogConverter.GetLogData(row)!;
        log.IsTyped = !Accounts.Peek(sender.PlayerKey)!.IsComputer;
        Server.Send(union.MemberKeys, new AddUnionLogEvent(GameOPResultCode.Success, log));
        DropOldest(union);
        return log;
    }

    /// <summary>Adds an entry that points to a record: a card request or a gift.</summary>
    public UnionLogData Add(UnionRecord union, PlayerDBEntity sender, ChatLogType kind, int recordKey, DateTime? time = null) =>
        Add(union, sender, kind, [recordKey.ToString(CultureInfo.InvariantCulture)], time);

    public void AddNotice(UnionRecord union, UnionNotice notice, PlayerDBEntity sender, string memberName = "", UnionTitle title = 0, DateTime? time = null) =>
        Add(union, sender, ChatLogType.System, [$"{notice}", memberName, $"{title}"], time);

    /// <summary>The notice keeps the entry's place in the log.</summary>
    internal void ReplaceByNotice(UnionRecord union, UnionLogData entry, UnionNotice notice, PlayerDBEntity sender)
    {
        var row = RowOf(union, sender, ChatLogType.System, [$"{notice}", entry.SenderName]);
        row.Key = entry.LogKey;
        row.LogTime = entry.LogTime;
        var log = union.Data.unionLogData[row.Key] = UnionLogConverter.GetLogData(row)!;
        Server.Send(union.MemberKeys, new ReplaceUnionLogEvent(GameOPResultCode.Success, log));
    }

    internal void Remove(UnionRecord union, int logKey)
    {
        if (union.Data.unionLogData.Remove(logKey)) Server.Send(union.MemberKeys, new RemoveUnionLogEvent(GameOPResultCode.Success, logKey));
    }

    private static UnionLogDBEntity RowOf(UnionRecord union, PlayerDBEntity sender, ChatLogType kind, string[] parameters) => new(sender, union.Key)
    {
        LogType = kind,
        param1 = parameters.ElementAtOrDefault(0) ?? "",
        param2 = parameters.ElementAtOrDefault(1) ?? "",
        param3 = parameters.ElementAtOrDefault(2) ?? "",
    };

    /// <summary>A gift can only be reached through its entry, so it goes with it, and while somebody can take it, after everything else.</summary>
    private void DropOldest(UnionRecord union)
    {
        var lines = union.Data.unionLogData.Values.Where(static log => log is not UnionPendingLogData);
        foreach (var oldest in lines.OrderBy(log => (IsOpenGift(union, log), log.LogKey)).SkipLast(Capacity).ToList())
        {
            Remove(union, oldest.LogKey);
            if (oldest is not UnionEveryOneGiftLogData gift) continue;
            union.Data.sharedGifts.Remove(gift.shareGiftID);
            union.Data.receiveShareGiftRecord.Remove(gift.shareGiftID);
            Get<Unions>().Announce(union, UnionEventType.SharedGiftData);
        }
    }

    private static bool IsOpenGift(UnionRecord union, UnionLogData log) =>
        log is UnionEveryOneGiftLogData gift && union.Data.sharedGifts.GetValueOrDefault(gift.shareGiftID) is { IsExpired: false };
}
