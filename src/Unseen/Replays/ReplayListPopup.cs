/*
 * Requests replays by kind and arena level and lists them as rows. Opening the popup, the mode
 * button and the arrows all lead to Ask, which writes the headings, empties the list and passes a
 * request to the query. The answer returns through the callback given in OnCreated and ends the
 * waiting look. The buttons compute their next request from the query's setting.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The earlier, plainer replay list. Nothing opens it any more.</summary>
public class ReplayListPopup : UIPopupBase
{
    private const int Limit = 10;

    [Part] public SingleReplayPanel singleReplayPrefab = null!;
    [Part] public Text txtReplayMode = null!;
    [Part] public Text txtArenaRank = null!;
    [Part] public SceneObject imgConnecting = null!;
    [Part] public SceneObject emptyState = null!;

    [NotCopied] private readonly List<SingleReplayPanel> allReplays = [];
    [NotCopied] private ReplayQuery query = null!;

    public override void OnShow()
    {
        base.OnShow();
        Ask(EReplayListType.Self, arenaLv: 1, ReplayQuery.START_LOADING_TIME);
    }

    public void OnClick_ReplayMode() =>
        Ask(query.setting.replayType == EReplayListType.Knockout ? EReplayListType.Self : query.setting.replayType + 1, query.setting.arenaLv);

    public void OnClick_ArenaLeft() => Ask(query.setting.replayType, ReplayQuery.StepArenaLevel(query.setting.arenaLv, -1));

    public void OnClick_ArenaRight() => Ask(query.setting.replayType, ReplayQuery.StepArenaLevel(query.setting.arenaLv, 1));

    public void OnClick_Close() => Screens.ClosePopup<ReplayListPopup>();

    /// <summary>
    /// The query has to exist before OnShow, which sends the first request through it.
    /// </summary>
    protected override void OnCreated() => query = new(this, (entries, _) => ShowList(entries, isWaiting: false));

    private void Ask(EReplayListType type, int arenaLv, float delay = ReplayQuery.NORMAL_LOADING_TIME)
    {
        txtReplayMode.Content = ReplayTexts.Get($"Replay_{type}");
        txtArenaRank.Content = ReplayTexts.Get("ArenaLvText", arenaLv);
        ShowList([], isWaiting: true);
        query.PrepareToSendRequest(new(Limit, type, arenaLv: arenaLv), delay);
    }

    private void ShowList(List<SimpleBattleReplay> entries, bool isWaiting)
    {
        imgConnecting.Active = isWaiting;
        // While the answer is awaited the list is empty too, so the empty state also needs the
        // waiting to be over.
        emptyState.Active = !isWaiting && entries.Count == 0;
        allReplays.Fill(singleReplayPrefab, entries, static (row, entry) =>
            row.SetData(entry, static watched => new GetReplayDetailRequestAndResponseHandler(watched.recordBase.key).Send()));
    }
}
