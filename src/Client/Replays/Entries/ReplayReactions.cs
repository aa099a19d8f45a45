/*
 * Shows a replay's likes and shares and keeps them up to date. Both the answer to a like and the
 * connection's share event write the new count into the entry itself and then draw again through
 * SetData. The event is listened to only while the component is enabled.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The like and share buttons of a replay, with their counts.</summary>
[NeedsRect]
public class ReplayReactions : Component
{
    private const float MessageTime = 1.5f;

    [Part] public ButtonAnimationComponent likeButton = null!;
    [Part] public Image likeIcon = null!;
    [Part] public Sprite spriteLike = null!;
    /// <summary>After the player has liked it.</summary>
    [Part] public Sprite spriteLikex = null!;
    [Part] public Text likeCountText = null!;
    [Part] public SceneObject sharePanel = null!;
    [Part] public Text shareCountText = null!;

    [NotCopied] private SimpleBattleReplay? simpleReplay;
    /// <summary>
    /// The connection that was subscribed to, kept so that OnDisabled leaves the same one even if
    /// Instance has changed.
    /// </summary>
    [NotCopied] private ConnectionController? connection;

    public void SetData(SimpleBattleReplay entry)
    {
        simpleReplay = entry;
        likeCountText.Content = ReplayTexts.GetNumberAbbreviation(entry.recordBase.likes);
        shareCountText.Content = ReplayTexts.GetNumberAbbreviation(entry.recordBase.shares);
        likeButton.SetInteractable(!entry.liked);
        likeIcon.Sprite = entry.liked ? spriteLikex : spriteLike;
        sharePanel.Active = entry.recordBase.IsOfThisVersion();
    }

    public void OnClick_Like()
    {
        // The lambda holds on to this entry, so the answer updates the replay that was liked, even
        // if the row has moved on to another.
        if (simpleReplay is not { } entry) return;
        new LikeReplayRequestAndResponseHandler(entry.recordBase.key, like: true, response =>
        {
            if (response.Result.IsGeneralSuccsess())
            {
                // The server's values replace the local ones, so likes by others show up too.
                entry.liked = response.liked;
                entry.recordBase.likes = response.likeCount;
            }
            else Screens.ShowErrorMessage(response.Result, MessageTime);
            // "Already liked" arrives as an error, yet it proves the like, so the button is
            // switched off as after a success.
            entry.liked |= response.Result == GameOPResultCode.ReplayAlreadyLiked;
            // The row may show another replay by now.
            if (this != null && simpleReplay == entry) SetData(entry);
        }).Send();
    }

    public void OnClick_Share()
    {
        if (simpleReplay is not { } entry) return;
        var self = Player.GetSmallData();
        SubMenuButtonType[] ways = [SubMenuButtonType.ShareReplayToGuild, SubMenuButtonType.ShareReplayToFriend, SubMenuButtonType.ShareReplayToLink];
        ClickPlayerSubPanel.Open([.. ways.Select(way => SubPanelManager.Instance.GetButtonStruct(way, self, entry))]);
    }

    protected override void OnEnabled() => (connection = ConnectionController.Instance).ReplayShared += OnShared;

    protected override void OnDisabled()
    {
        if (connection != null) connection.ReplayShared -= OnShared;
    }

    private void OnShared(ShareReplayResponse response)
    {
        // The event may concern another replay. With no entry set the left side is null and
        // differs from any key, so the lines below can rely on simpleReplay.
        if (simpleReplay?.recordBase.key != response.recordKey) return;
        simpleReplay.recordBase.shares = response.shareCount;
        SetData(simpleReplay);
    }
}
