using Engine;

namespace ZarnGame.Client;

/// <summary>A shared replay. Its summary is fetched when the line is first shown.</summary>
public class ShareReplayObject : MessageObjectBase
{
    private const float HeightWithoutMessage = 256;

    [Part] public SmallPlayerList players = null!;
    [Part] public Text TimeText = null!;
    [Part] public Text viewsText = null!;
    [Part] public SceneObject hot = null!;
    [Part] public ReplayReactions reactions = null!;
    [Part] public SceneObject watchButton = null!;
    [Part] public SceneObject loadedContent = null!;
    [Part] public Text statusText = null!;

    [NotCopied] private SimpleBattleReplay? simpleReplay;
    [NotCopied] private int recordKey;

    /// <param name="summary"><c>null</c> if the replay no longer exists.</param>
    public void UpdateReplay(SimpleBattleReplay? summary)
    {
        ShowStatus(summary is null ? "Gone" : null);
        if ((simpleReplay = summary) is null) return;
        var header = summary!.recordBase;
        players.SetData(summary);
        TimeText.Content = ReplayTexts.AgeOf(header.finishTime);
        ShowCounts(summary);
        hot.Active = summary.isHot;
        watchButton.Active = header.IsOfThisVersion();
    }

    public void OnClick_WatchReplay() => new GetReplayDetailRequestAndResponseHandler(recordKey).Send();

    public void OnClick_Detail()
    {
        if (simpleReplay is not null && Screens.PopupDirectly<ReplayResultOutsidePopup>() is { } popup) popup.Init(simpleReplay);
    }

    /// <summary>The player comes back from the replay, has added a view, and may have liked it.</summary>
    protected override void OnEnabled()
    {
        if (simpleReplay is not null) ShowCounts(simpleReplay);
    }

    protected override void SubInit(UnionChatLogData logData) => Show(logData.Message, (logData as UnionShareReplayLogData)?.replayRecordKey);

    protected override void SubInit(string senderName, string message) => Show(message, checkedKey: null);

    /// <param name="checkedKey">The key that the server has checked; it counts over the link's.</param>
    private void Show(string link, int? checkedKey)
    {
        UrlBuildAndParse.ResolveReplayURL(link, out int linkedKey, out _, out _, out _, out string remark);
        var key = recordKey = checkedKey ?? linkedKey;
        SetMessage(remark, HeightWithoutMessage);
        ShowStatus("Loading");
        ChatLookups.Instance.FindReplay(key, summary =>
        {
            // The object may show another line by now.
            if (this != null && recordKey == key) UpdateReplay(summary);
        });
    }

    private void ShowCounts(SimpleBattleReplay summary)
    {
        viewsText.Content = UnionTexts.Of("UIShareReplayObject", "ViewText", MathExtension.GetAbbreviationString(summary.recordBase.views));
        reactions.SetData(summary);
    }

    private void ShowStatus(string? textId)
    {
        loadedContent.Active = textId is null;
        statusText.Content = textId is null ? "" : UnionTexts.Of("UIShareReplayObject", textId);
    }
}
