using Engine;

namespace ZarnGame.Client;

/// <summary>The replay browser: the player's own battles, the best of each arena, and the matches of the knockout season.</summary>
public partial class NewReplayListPopup : UIPopupBase
{
    public const int REPLAY_TAB_SELF = 0;
    public const int REPLAY_TAB_TOP = 1;
    public const int REPLAY_TAB_KNOCKOUT = 2;
    private const int PageSize = 5;

    /// <summary>The next page is shown when the list's end is this near.</summary>
    private const float Foresight = 120;

    [Part] public NewSingleReplayPanel singleReplayPre = null!;
    [Part] public ScrollView scrollRect = null!;
    [Part] public SceneObject connectingImage = null!;
    [Part] public SceneObject emptyState = null!;
    [Part] public Text noReplayText = null!;
    /// <summary>Tells that a battle which the player has left isn't over yet; it stands in the place of the arena bar.</summary>
    [Part] public SceneObject goesOnNote = null!;

    [NotCopied] private readonly List<NewSingleReplayPanel> allReplays = [];
    [NotCopied] private List<SimpleBattleReplay> storedReplayList = [];
    [NotCopied] private ReplayQuery query = null!;

    /// <summary>How many of the answer's entries are shown.</summary>
    [field: NotCopied]
    public int currentReplayCount { get; private set; }

    /// <summary>The replay that was watched has changed the list's marks and counts. Until the answer the old list stays, and its place is kept.</summary>
    public override void OnComeback() => query.PrepareToSendRequest(query.setting.Clone(), ReplayQuery.START_LOADING_TIME);

    public void OnClick_ClosePopup() => Screens.ClosePopup<NewReplayListPopup>();

    protected override void OnCreated()
    {
        query = new(this, OnReceiveResponse);
        scrollRect.Changed.Add(_ => OnScrolled());
    }

    private void Ask(GetListReplaySetting setting, float delay)
    {
        connectingImage.Active = true;
        emptyState.Active = goesOnNote.Active = false;
        ShowList([]);
        scrollRect.VerticalPosition = 1;
        query.PrepareToSendRequest(setting, delay);
    }

    private void OnReceiveResponse(List<SimpleBattleReplay> entries, bool leftBattleGoesOn)
    {
        connectingImage.Active = false;
        goesOnNote.Active = leftBattleGoesOn;
        scrollRect.Object.Rect.Height = changeArenaBar.Active || leftBattleGoesOn ? HEIGHT_WITH_BAR : HEIGHT_WITHOUT_BAR;
        emptyState.Active = entries.Count == 0;
        noReplayText.Content = ReplayTexts.Get(query.setting.replayType == EReplayListType.Self ? "NoOwnReplay" : "NoReplay");
        ShowList(entries);
    }

    /// <summary>Shows as many entries as before, and at least a page. Those that stay aren't switched off, because one may just be pressed.</summary>
    private void ShowList(List<SimpleBattleReplay> entries)
    {
        var count = Math.Max(PageSize, currentReplayCount);
        foreach (var entry in allReplays.Skip(Math.Min(count, entries.Count))) entry.Object.Active = false;
        storedReplayList = entries;
        currentReplayCount = 0;
        LoadSomeReplays(count);
    }

    private void LoadSomeReplays(int count)
    {
        foreach (var replay in storedReplayList.Skip(currentReplayCount).Take(count))
        {
            if (currentReplayCount == allReplays.Count) allReplays.Add(SceneObject.Instantiate(singleReplayPre, scrollRect.Content));
            var entry = allReplays[currentReplayCount++];
            entry.Object.Active = true;
            entry.SetData(replay, NewSingleReplayPanel.Watch, query.setting.replayType);
        }
        Layout.UpdateNow(scrollRect.Content!);
    }

    private void OnScrolled()
    {
        var (view, content) = (scrollRect.Object.Rect, scrollRect.Content!);
        if (currentReplayCount < storedReplayList.Count && content.Height - content.AnchoredPosition.Y < view.Height + Foresight) LoadSomeReplays(PageSize);
        var middle = view.LocalRect.Min.Y + view.Height / 2;
        foreach (var entry in allReplays.Take(currentReplayCount))
            entry.panelWhole.Active = Math.Abs(view.InverseTransformPoint(entry.Transform.Position).Y - middle) < view.Height;
    }
}
