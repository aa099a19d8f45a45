/*
 * Lists territory war replays that three filters select. Open hands over the event and shows the
 * popup: SetData builds the filters silently, and OnShow then chooses the first stage, which
 * starts the loading. A filter's change runs OpenReplayPage, which takes the list from the cache
 * or requests it, and RefreshReplayContent shows the waiting, empty or filled state. A ListKey
 * ties each answer to the filters it was asked with.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The replays of a territory war, by stage, players and order.</summary>
public class TerritoryReplayPopup : UIPopupBase
{
    /// <summary>For this long after any request, lists that have been answered before come from the cache.</summary>
    private static readonly TimeSpan timeInterval = TimeSpan.FromSeconds(10);

    [Part] public ReplayFilter stageFilter = null!;
    [Part] public ReplayFilter playerFilter = null!;
    [Part] public ReplayFilter sortFilter = null!;
    [Part] public TerritoryReplayPanel replayPattern = null!;
    [Part] public ScrollView content = null!;
    [Part] public SceneObject connectingImage = null!;
    [Part] public SceneObject emptyState = null!;

    [NotCopied] private readonly List<TerritoryReplayPanel> rows = [];
    /// <summary>
    /// ListKey is a record and compares by value, so a key built anew finds the earlier answer.
    /// </summary>
    [NotCopied] private readonly Dictionary<ListKey, GetTerritoryReplayResponse> cachedReplayData = [];
    [NotCopied] private UnionActivity_TerritoryEventData? eventData;
    [NotCopied] private DateTime lastRequestTime;
    [NotCopied] private NewSingleReplayPanel? watched;

    /// <summary>Sends the request; scenes and tests answer it themselves.</summary>
    [field: NotCopied]
    public Action<ListKey, Action<GetTerritoryReplayResponse>> RequestReplayList { get; set; } = static (key, callback) =>
        new GetTerritoryReplayRequestAndResponseHandler(key.Activity, key.Stage, key.Players, key.Sort, callback).Send();

    public bool CanRequest => lastRequestTime.CanRequestNew(timeInterval);

    /// <summary>
    /// Null without an event or when no stage has the chosen index; CurrentKey is then null too,
    /// and nothing is loaded.
    /// </summary>
    private TerritoryStageDBEntity? currentStage => eventData?.stageDBEntities.ElementAtOrDefault(stageFilter.Chosen);

    private ListKey? CurrentKey => currentStage is { } stage
        ? new(eventData!.activityKey, stage.Key, (TerritoryReplayPlayerType)playerFilter.Chosen, (TerritoryReplaySortType)sortFilter.Chosen)
        : null;

    public static void Open(UnionActivity_TerritoryEventData? territory)
    {
        Screens.GetPopup<TerritoryReplayPopup>().SetData(territory);
        Screens.PopupDirectly<TerritoryReplayPopup>();
    }

    /// <summary>The same event again keeps the filters and the cache.</summary>
    public void SetData(UnionActivity_TerritoryEventData? territory)
    {
        if (territory == eventData) return;
        eventData = territory;
        cachedReplayData.Clear();
        stageFilter.Init([.. (territory?.stageDBEntities ?? []).Select(NameOf)], OpenReplayPage);
        playerFilter.Init(OptionsOf<TerritoryReplayPlayerType>(), OpenReplayPage);
        sortFilter.Init(OptionsOf<TerritoryReplaySortType>(), OpenReplayPage);
    }

    public override void OnShow()
    {
        base.OnShow();
        // Choose calls back even if the first stage is already chosen, so each show loads a list;
        // the other two filters stay as they were.
        stageFilter.Choose(0);
    }

    public override void OnComeback()
    {
        if (watched != null) watched.Renew();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<TerritoryReplayPopup>();

    /// <summary>
    /// GetNames sorts by value and the chosen index is cast back to the enum, so the values have to
    /// run from 0 without gaps.
    /// </summary>
    private static List<string> OptionsOf<T>() where T : struct, Enum =>
        [.. Enum.GetNames<T>().Select(static name => Localizer.GetLocalization("UITerritoryReplayOption", name))];

    private static string NameOf(TerritoryStageDBEntity stage, int index) =>
        TerritoryStageExcelManager.Instance.GetDataByID(stage.stageExcelID) is { localizationID: not "" } row
            ? Localizer.GetLocalization("UIUnion", row.localizationID)
            : ReplayTexts.Get("Stage", index + 1);

    private void OpenReplayPage()
    {
        if (CurrentKey is not { } key) return;
        // The time is shared by all lists. If list A is requested at 0 s, a return at 4 s to list
        // B, answered before, uses the cache, and one at 12 s asks again. A list that isn't cached
        // is requested at once.
        if (!CanRequest && cachedReplayData.TryGetValue(key, out var cached))
        {
            RefreshReplayContent(cached);
            return;
        }
        RefreshReplayContent(null);
        lastRequestTime = TimeControl.GetNowTime();
        RequestReplayList(key, response =>
        {
            if (this == null) return;
            // A refused answer isn't stored, so an earlier good one for the same key stays.
            if (response.result.IsGeneralSuccsess()) cachedReplayData[key] = response;
            else Screens.ShowErrorMessage(response.result);
            // The filters may have moved on meanwhile; the answer is then only cached, not shown.
            if (key == CurrentKey) RefreshReplayContent(response);
        });
    }

    /// <param name="answer"><c>null</c> while it is awaited.</param>
    private void RefreshReplayContent(GetTerritoryReplayResponse? answer)
    {
        var entries = answer?.replayData ?? [];
        connectingImage.Active = answer is null;
        emptyState.Active = answer is not null && entries.Count == 0;
        // Without an answer there are no entries, so the row callback never meets a null answer.
        rows.Fill(replayPattern, entries, (row, entry) =>
            row.SetData(entry, OnClick_WatchReplay, answer!.replayPlayerScore?.GetValueOrDefault(entry.recordBase.key)));
        content.VerticalPosition = 1;
    }

    private void OnClick_WatchReplay(NewSingleReplayPanel row)
    {
        // Kept so that OnComeback can renew just this row.
        watched = row;
        new GetReplayDetailRequestAndResponseHandler(row.simpleReplay.recordBase.key) { territoryStageDBEntity = currentStage }.Send();
    }

    public sealed record ListKey(int Activity, int Stage, TerritoryReplayPlayerType Players, TerritoryReplaySortType Sort);
}
