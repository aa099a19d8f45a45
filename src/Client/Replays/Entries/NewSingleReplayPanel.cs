using Engine;

namespace ZarnGame.Client;

/// <summary>A replay in a list: who fought with what, how popular it is, and the button to watch it.</summary>
[NeedsRect]
public class NewSingleReplayPanel : Component
{
    /// <summary>The height besides the players.</summary>
    private const float Frame = 96;

    /// <summary>Everything that is drawn; a list switches it off far outside its view.</summary>
    [Part] public SceneObject panelWhole = null!;
    [Part] public ReplayPlayerList playerList = null!;
    [Part] public ReplayReactions reactions = null!;
    [Part] public Text timeText = null!;
    [Part] public Text viewCountText = null!;
    [Part] public SceneObject watchButton = null!;
    [Part] public SceneObject watchedObj = null!;
    [Part] public SceneObject newObj = null!;
    [Part] public SceneObject diffVersionObj = null!;

    [NotCopied] private Action<NewSingleReplayPanel>? OnClick_WatchReplay;

    [field: NotCopied]
    public SimpleBattleReplay simpleReplay { get; private set; } = null!;

    /// <summary>The usual watch callback: fetches the entry's record and plays it.</summary>
    public static void Watch(NewSingleReplayPanel entry) => new GetReplayDetailRequestAndResponseHandler(entry.simpleReplay.recordBase.key).Send();

    public void SetData(SimpleBattleReplay entry, Action<NewSingleReplayPanel> onWatch, EReplayListType listType)
    {
        simpleReplay = entry;
        OnClick_WatchReplay = onWatch;
        entry.replayType = listType;
        panelWhole.Active = true;
        Show(entry);
    }

    /// <summary>The player has watched the replay, and may have liked it: asks for its marks and counts anew.</summary>
    public void Renew()
    {
        var entry = simpleReplay;
        var key = entry.recordBase.key;
        ConnectionController.Instance.SendGetSimpleReplayListRequest([key], response =>
        {
            if (response.simpleReplayDic?.GetValueOrDefault(key) is not { } renewed) return;
            entry.recordBase = renewed.recordBase;
            entry.watched = renewed.watched;
            entry.liked = renewed.liked;
            if (this != null && simpleReplay == entry) Show(entry);
        });
    }

    public void OnClick_Watch() => OnClick_WatchReplay?.Invoke(this);

    protected virtual void Show(SimpleBattleReplay entry)
    {
        var header = entry.recordBase;
        watchedObj.Active = entry.watched;
        // Other players' battles keep their outcome until they have been watched.
        newObj.Active = !entry.watched && entry.replayType != EReplayListType.Self;
        playerList.SetData(entry, showsOutcome: !newObj.Active);
        reactions.SetData(entry);
        timeText.Content = ReplayTexts.AgeOf(header.finishTime);
        viewCountText.Content = ReplayTexts.GetNumberAbbreviation(header.views);
        watchButton.Active = header.IsOfThisVersion();
        diffVersionObj.Active = !watchButton.Active;
        Object.Rect.Height = Frame + playerList.Height;
    }
}
