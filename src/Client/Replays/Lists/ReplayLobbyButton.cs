/*
 * Puts the replay browser behind a lobby button, and gives testers two text entries: one opens a
 * replay, the other sends a room inspection request for a trimmed player key.
 */
namespace ZarnGame.Client;

internal sealed class ReplayLobbyButton : LobbyFeature
{
    public override string ButtonId => "replay";

    public override IEnumerable<TesterButton> TesterButtons =>
        [new("WatchReplay", WatchReplay), new("Inspect", static playerKey => new GetInspectRoomRequestAndResponseHandler(playerKey.Trim()).Send())];

    public override void OnClick() => Screens.Popup<NewReplayListPopup>();

    /// <param name="typed">A link, a record key, or a record key and the key of its solo event.</param>
    private static void WatchReplay(string typed)
    {
        // "12 7" requests record 12 with solo event 7; without exactly one space between two
        // integers, the text goes to the popup below.
        if (typed.Split(' ') is [var first, var second] && int.TryParse(first, out var record) && int.TryParse(second, out var soloEvent))
        {
            new GetReplayDetailRequestAndResponseHandler(record, singleBattleMainKey: soloEvent).Send();
            return;
        }
        if (Screens.PopupDirectly<CheckToWatchReplayPopup>() is not { } offer) return;
        if (int.TryParse(typed, out var key)) offer.Init(key);
        else offer.Init(typed);
    }
}
