/*
 * Answers requests for lists of replays. The sender's own battles come from ReplayMarkTable; for
 * other types, the service whose ListType matches supplies the keys and can first ask for a
 * preparation. ReplayStore then turns the keys into entries, whose cards travel in one common
 * list.
 */
namespace ZarnGame.Server;

public sealed class GetListReplayHandler : RequestHandler<GetListReplayRequest, GetListReplayResponse>
{
    private const int LongestList = 50;

    /// <summary>
    /// The service sees the limit as the client sent it here, while KeysFor gets the clamped one.
    /// </summary>
    protected override Preparation? Missing(GetListReplayRequest request, Account sender) =>
        request.setting is { } query ? ListOf(query)?.Missing(query, sender) : null;

    protected override GameOPResultCode Handle(GetListReplayRequest request, GetListReplayResponse response, Account sender)
    {
        if ((response.setting = request.setting) is not { } query) return GameOPResultCode.ReplayDataError;
        // A limit of -1 becomes 0 and 500 becomes 50.
        var limit = Math.Clamp(query.limit, 0, LongestList);
        var keys = query.replayType == EReplayListType.Self
            ? Get<ReplayMarkTable>().FoughtBy(sender.Key, limit)
            : ListOf(query)?.KeysFor(query, sender, limit) ?? [];

        response.leftBattleGoesOn = query.replayType == EReplayListType.Self && Get<BattleRooms>().HasLeftRunningBattle(sender.Key);
        // EntryFor gives null for an unknown key, and OfType drops it.
        var entries = response.replayList = [.. keys.Select(key => Get<ReplayStore>().EntryFor(sender.Key, key)).OfType<SimpleBattleReplay>()];
        response.cardsList = [.. entries.SelectMany(static entry => entry.cards)];
        // The cards must be gathered before this loop empties them. Each entry is a new object, so
        // the stored replay keeps its cards.
        foreach (var entry in entries)
        {
            entry.cards = [];
            entry.replayType = query.replayType;
        }
        return GameOPResultCode.Success;
    }

    private IReplayList? ListOf(GetListReplaySetting query) => Server.All<IReplayList>().FirstOrDefault(list => list.ListType == query.replayType);
}

/// <summary>A feature with a list of replays of its own.</summary>
public interface IReplayList
{
    EReplayListType ListType { get; }

    List<int> KeysFor(GetListReplaySetting query, Account viewer, int limit);

    /// <summary>The first thing that has to be made before the list is complete.</summary>
    Preparation? Missing(GetListReplaySetting query, Account viewer) => null;
}
