/*
 * Asks the server for the replays that match a setting and, on success, puts the entries into the
 * client's shared replay list under their record keys. EntriesWithCards is a separate step that
 * callers run on the response themselves.
 */
namespace ZarnGame.Client;

public sealed class GetListReplayRequestAndResponseHandler(GetListReplaySetting setting, Action<GetListReplayResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetListReplayResponse>(callback)
{
    public override void Send() => Send(new GetListReplayRequest(setting));

    /// <summary>The card rows travel apart from their entries; this puts them back. Rows of an unknown player are dropped.</summary>
    public static List<SimpleBattleReplay> EntriesWithCards(GetListReplayResponse response)
    {
        var (entries, cards) = (response.replayList ?? [], (response.cardsList ?? []).ToLookup(static card => card.recordPlayerKey));
        // A lookup gives an empty sequence for an unknown key, so a player without card rows adds
        // nothing.
        foreach (var entry in entries) entry.cards = [.. entry.players.Values.SelectMany(player => cards[player.key])];
        return entries;
    }

    protected override void OnSuccess(GetListReplayResponse response)
    {
        // TryAdd leaves an entry that is already cached untouched.
        foreach (var entry in response.replayList ?? []) ClientDataController.Instance.fromServerData.replayList.TryAdd(entry.recordBase.key, entry);
    }
}
