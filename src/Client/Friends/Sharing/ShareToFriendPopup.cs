/*
 * Turns a replay, a deck or a union into a link and sends it as a private message to the ticked
 * friends. At most one of the three fields is set: each SetData form starts with Reset, which
 * clears them all, and Share chooses the link by the field it finds. The answer ends in Finish,
 * for a replay by way of CountShare.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Sends a replay, a deck or an invitation to the player's union to friends, as a private message.</summary>
public class ShareToFriendPopup : ChooseFriendsPopup
{
    [NotCopied] private SimpleBattleReplay? replay;
    [NotCopied] private List<DeckCard>? deckCards;
    [NotCopied] private UnionDBEntity? union;
    [NotCopied] private Action<ShareReplayResponse>? shareCallback;

    protected override EFriendPrefabType RowType => EFriendPrefabType.ShareReplay;

    /// <param name="setData">Calls one of the <c>SetData</c> forms.</param>
    public static void Open(Action<ShareToFriendPopup> setData)
    {
        // The data has to be in place before the popup is shown, because OnShow builds the list
        // and Candidates depends on the union.
        setData(Screens.GetPopup<ShareToFriendPopup>());
        Screens.PopupDirectly<ShareToFriendPopup>();
    }

    public void SetData(SimpleBattleReplay? replay, Action<ShareReplayResponse>? shareCallback = null)
    {
        // Reset comes before the assignments, since it also clears the replay and the callback.
        Reset("Replay", FriendTexts.Get(FriendTexts.Common, "WatchThisReplay"));
        this.replay = replay;
        this.shareCallback = shareCallback;
    }

    public void SetData(List<DeckCard> deckCards)
    {
        Reset("Deck", FriendTexts.Get(FriendTexts.Common, "TryThisDeck"));
        this.deckCards = deckCards;
    }

    public void SetData(UnionDBEntity union)
    {
        Reset("Union", FriendTexts.Get(FriendTexts.Panel, "JoinMyUnion"));
        this.union = union;
    }

    public override void OnShow()
    {
        base.OnShow();
        // The list is already drawn from the friends at hand; a later change of the friends
        // redraws it through Refresh.
        ConnectionController.Instance.SendGetFriendsSmallDataRequest();
    }

    /// <summary>
    /// For a union invitation, friends who are in that union are left out, while those without a
    /// union stay. A replay or a deck can go to any friend.
    /// </summary>
    protected override IEnumerable<SmallPlayerData> Candidates() =>
        Player.GetFriends().Where(friend => union is null || friend.unionDBEntity?.UnionKey != union.UnionKey);

    /// <summary>
    /// The replay is tried first, then the deck, then the union. With none of them, for instance
    /// after SetData with a null replay, nothing is sent; Finish gets a success, so it shows the
    /// DataNotExist toast and closes the popup.
    /// </summary>
    protected override void Share(List<string> receiverKeys, string message)
    {
        if (replay is { recordBase: var record }) Send(UrlBuildAndParse.GenerateShareReplayURL(record, replay.replayType, message), CountShare);
        else if (deckCards is not null)
            Send(UrlBuildAndParse.GenerateShareDeckURL(deckCards, message), result => Finish(result, FriendTexts.Common, "ShareDeckSuccess"));
        else if (union is not null)
        {
            var link = UrlBuildAndParse.GenerateInviteToUnionURL(union.UnionKey, Player.playerDBEntity!.PlayerKey, message);
            Send(link, result => Finish(result, FriendTexts.Panel, "SendInviteSuccess"));
        }
        else Finish(GameOPResultCode.Success, FriendTexts.Common, "DataNotExist");

        void Send(string link, Action<GameOPResultCode> then) =>
            ConnectionController.Instance.SendMessageRequest(receiverKeys, MessageChannel.Private, link, response => then(response.Result));
    }

    /// <summary>
    /// A replay needs a second request once the message has gone out, and shareCallback belongs to
    /// that one. Finish doesn't wait for its answer, and a refused message sends no second request.
    /// </summary>
    private void CountShare(GameOPResultCode messageResult)
    {
        if (messageResult.IsGeneralSuccsess() && replay is not null) new ShareReplayRequestAndResponseHandler(replay.recordBase.key, shareCallback).Send();
        Finish(messageResult, "UIShareReplay", "ReplaySent");
    }

    /// <summary>
    /// The kind names both the picture and the caption: "Deck" loads the sprite Deck and the text
    /// ShareDeck. A new kind needs both.
    /// </summary>
    private void Reset(string kind, string message)
    {
        replay = null;
        deckCards = null;
        union = null;
        shareCallback = null;
        itemImage.Sprite = StaticDataGetter.LoadAsset<Sprite>("Sprite/Friends/", kind);
        itemText.Content = FriendTexts.Get(FriendTexts.Panel, $"Share{kind}");
        messageInputField.Propose(message);
    }
}
