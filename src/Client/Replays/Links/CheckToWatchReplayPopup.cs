/*
 * Finds the replay for a link or a key and offers it in a panel. Both Init methods set recordKey
 * and the message and go on to Fetch, whose answer ends in SetData or ShowError; a link that can't
 * be read goes to ShowError without a request. Show switches between the loading, error and replay
 * states.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Offers the replay that a link or a record key names. A campaign battle starts at once.</summary>
public class CheckToWatchReplayPopup : UIPopupBase, IReplayLinkPopup
{
    [Part] public NewSingleReplayPanel replayPanel = null!;
    [Part] public SceneObject loadingImage = null!;
    [Part] public SceneObject emptyState = null!;
    [Part] public Text errorText = null!;
    [Part] public Text messageText = null!;

    [NotCopied] private int recordKey;

    public void Init(string link)
    {
        var isRead = UrlBuildAndParse.ResolveReplayURL(link, out recordKey, out var listType, out _, out _, out var sharer);
        messageText.Content = isRead ? ReplayTexts.Get("ShareReplaySubject", sharer) : "";
        if (isRead) Fetch(recordKey, listType);
        else ShowError(GameOPResultCode.ReplayDataError);
    }

    public void Init(int key)
    {
        messageText.Content = "";
        Fetch(recordKey = key, EReplayListType.None);
    }

    public override void OnComeback()
    {
        // In the other states there is no offered entry to renew.
        if (replayPanel.Object.Active) replayPanel.Renew();
    }

    public void Onclick_ClosePopup() => Screens.ClosePopupDirectly<CheckToWatchReplayPopup>();

    internal void SetData(SimpleBattleReplay entry, EReplayListType listType)
    {
        Show(replayPanel.Object);
        replayPanel.SetData(entry, NewSingleReplayPanel.Watch, listType);
        // The panel needs its entry first, because the click is carried out through it.
        if (entry.recordBase.gameMode == EGameMode.BattleCampaign) replayPanel.OnClick_Watch();
    }

    private void Fetch(int key, EReplayListType listType)
    {
        Show(loadingImage);
        ConnectionController.Instance.SendGetSimpleReplayListRequest([key], response =>
        {
            // Another Init may have changed recordKey since the request; only the answer to the
            // current key counts.
            if (this == null || !IsOpen || key != recordKey) return;
            if (response.simpleReplayDic?.GetValueOrDefault(key) is { } entry) SetData(entry, listType);
            else ShowError(response.Result.IsGeneralSuccsess() ? GameOPResultCode.ReplayNotFound : response.Result);
        });
    }

    private void ShowError(GameOPResultCode code)
    {
        Show(emptyState);
        errorText.Content = code.getDisplayString();
    }

    private void Show(SceneObject state)
    {
        // The state passed has to be one of these three, or nothing would be visible.
        foreach (var each in (SceneObject[])[loadingImage, emptyState, replayPanel.Object]) each.Active = each == state;
    }
}
