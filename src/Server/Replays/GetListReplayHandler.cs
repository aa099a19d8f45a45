namespace ZarnGame;

public sealed class GetListReplayHandler : ConnectionRequestHandler<GetListReplayRequest, GetListReplayResponse>
{
    private const int LongestList = 50;

    protected override GameOPResultCode? Handle(GetListReplayRequest request, Reply<GetListReplayResponse> reply)
    {
        if ((reply.Response.setting = request.setting) is not { } query)
            return GameOPResultCode.ReplayDataError;
        var sender = reply.Sender;
        string senderKey = sender.Key;
        int limit = Math.Clamp(query.limit, 0, LongestList);
        if (query.replayType == EReplayListType.Self)
            return Answer(Get<ReplayMarkTable>().FoughtBy(senderKey, limit));
        if (query.replayType != EReplayListType.Top)
        {
            var list = Server.All<IReplayList>().FirstOrDefault(list => list.ListType == query.replayType);
            return reply.SendAfter(list?.Missing(query), () => Answer(list?.KeysFor(query, limit) ?? []));
        }

        var top = Get<TopReplays>();
        int version = int.TryParse(sender.Player.lastGameVersion, out int number) ? number : 0;
        if (top.Missing(query.arenaLv, version) is not { } play)
            return Answer(top.Keys(query.arenaLv, version, limit));
        return reply.SendAfter(play, played =>
        {
            top.Fill(query.arenaLv, version, played);
            return Answer(top.Keys(query.arenaLv, version, limit));
        });

        GameOPResultCode Answer(List<int> keys)
        {
            var entries = reply.Response.replayList = [.. keys.Select(key => Get<ReplayStore>().EntryFor(senderKey, key)).OfType<SimpleBattleReplay>()];
            reply.Response.cardsList = [.. entries.SelectMany(static entry => entry.cards)];
            foreach (var entry in entries)
                (entry.cards, entry.replayType) = ([], query.replayType);
            return GameOPResultCode.Success;
        }
    }
}

/// <summary>A feature with a list of replays of its own.</summary>
public interface IReplayList
{
    EReplayListType ListType { get; }

    List<int> KeysFor(GetListReplaySetting query, int limit);

    /// <returns>Work for the pool that makes the replays which the list lacks, and returns how to store them; <c>null</c> if it lacks none.</returns>
    Func<Action>? Missing(GetListReplaySetting query) => null;
}
