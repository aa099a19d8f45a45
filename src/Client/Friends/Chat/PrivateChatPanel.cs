/*
 * Draws one friend's conversation from the cached message list and keeps it up to date. Open binds
 * the popup to a friend; LoadData then refreshes the friend list and the controls, fetches the
 * conversation if it isn't cached, and draws the newest maxShowCount messages. The handlers for
 * sent and received messages change the cache first and then call UpdateNewMessage on the panel
 * they find through OpenWith. Answers can arrive after a switch to another friend, so callbacks
 * check the player key they were started for.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The conversation with one friend, beside the list of all friends to switch to. It shows the cache of <see cref="FromServerData"/>.</summary>
public class PrivateChatPanel : SocialPopupBase
{
    private const int MessagesPerStep = 10;

    [Part] private RectTransform emojiArea = null!;
    [Part] private SingleChatFriendSelectionItem SingleSelectFriendPre = null!;
    [Part] private SinglePrivateChatItem chatItemPre = null!;
    [Part] private ScrollView rect = null!;
    [Part] private Text chatPlayerTitleText = null!;
    [Part] private InputField inputText = null!;
    [Part] private SceneObject readMoreButton = null!;
    [Part] private SceneObject loadingImage = null!;
    [Part] private SceneObject emptyPart = null!;
    [Part] private Text notLoginMessageText = null!;
    [Part] private ButtonAnimationComponent sendButton = null!;
    [Part] private ButtonAnimationComponent emojiButton = null!;

    [NotCopied] public readonly List<SinglePrivateChatItem> instantiatePrivateChatItem = [];
    [NotCopied] private readonly List<SingleChatFriendSelectionItem> instantiateFriendSeletionItem = [];
    [NotCopied] private readonly SteadyOrder friendPlaces = new();
    /// <summary>
    /// Starts as an empty object, so that playerID can be read before the first Init.
    /// </summary>
    [NotCopied] private SmallPlayerData friendStatus = new();

    /// <summary>How many of the newest messages are shown.</summary>
    [NotCopied] private int maxShowCount;

    /// <summary>The server has answered with less than a full page.</summary>
    [NotCopied] private bool hasOldest;

    public string playerID => friendStatus.playerKey;

    /// <summary>The friendship can end while the chat is open, and the server takes no message then.</summary>
    private bool MayWrite => Player.IsFriend(playerID);

    /// <summary>Invitations to a union follow the player's own membership.</summary>
    protected override PlayerChange Watched => PlayerChange.Friends | PlayerChange.Union;

    /// <summary><c>null</c> until the conversation has been fetched.</summary>
    private List<UserMessageDBEntity>? chatRecord => ClientDataController.Instance.fromServerData.privateMessageDic.GetValueOrDefault(playerID);

    /// <summary>
    /// Init has to come before the popup opens, because OnShow loads the data of the bound friend.
    /// When the popup was open already, the switch to another friend is loaded by the call at the
    /// end.
    /// </summary>
    public static void Open(SmallPlayerData friend)
    {
        var panel = Screens.GetPopup<PrivateChatPanel>();
        // Read before PopupDirectly, after which it would be true in either case.
        var wasOpen = panel.IsOpen;
        panel.Init(friend);
        Screens.PopupDirectly<PrivateChatPanel>();
        if (wasOpen) panel.LoadData();
    }

    /// <returns>The popup if it is open and bound to that player, else <c>null</c>.</returns>
    public static PrivateChatPanel? OpenWith(string playerKey) =>
        Screens.FindLoaded(nameof(PrivateChatPanel)) is PrivateChatPanel { IsOpen: true } panel && panel.playerID == playerKey ? panel : null;

    public void Init(SmallPlayerData friend)
    {
        // A draft survives when the same friend is opened again, but must not end up in the chat
        // with another one.
        if (friend.playerKey != playerID) inputText.Value = "";
        friendStatus = friend;
        // A new binding starts with ten messages and assumes that the server may have older ones.
        maxShowCount = MessagesPerStep;
        hasOldest = false;
    }

    public override void OnShow()
    {
        // Drops the remembered places, so the friend list is ordered anew at each showing, while
        // refreshes in between keep it steady.
        friendPlaces.Forget();
        LoadData();
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        ScrollToBottom();
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        inputText.Focus();
    }

    public override void OnComeback()
    {
        base.OnComeback();
        // Draws a message that reached the cache but not the rows. Comparing the newest key is
        // enough, since new messages come at the end.
        if (chatRecord is [.., var newest] && !instantiatePrivateChatItem.Exists(row => row.message?.Key == newest.Key)) UpdateNewMessage();
    }

    /// <summary>A message has been added at the end of the conversation.</summary>
    public void UpdateNewMessage()
    {
        // One more row, so that the oldest shown message stays: with 10 shown, the new one makes
        // 11.
        maxShowCount++;
        // The answer to a sent message has cut the cache back to one page.
        if (chatRecord?.Count == GetOnePrivateMessageRequestAndResponseHandler.PageSize) hasOldest = false;
        ConstructChatObject();
        ScrollToBottom();
    }

    /// <summary>Shows ten earlier messages, from the cache or else from the server.</summary>
    public void ReadMoreMessage()
    {
        maxShowCount += MessagesPerStep;
        // The server is asked only when the cache runs short: with 100 cached and 100 shown, the
        // count rises to 110 and exceeds it. Without a cached conversation the comparison is
        // false, and nothing is fetched here.
        if (maxShowCount > chatRecord?.Count && !hasOldest) Fetch(ConstructChatObject);
        else ConstructChatObject();
    }

    public void OnInputEditEnded()
    {
        if (inputText.EndedBy == EditEnd.Enter) Onclick_SendMessage();
    }

    public void Onclick_SendMessage()
    {
        if (!MayWrite) return;
        // Both are copied now, since the field is cleared at once and the popup may be bound to
        // another friend when the answer comes.
        var (text, receiver) = (inputText.Value, playerID);
        inputText.Value = "";
        inputText.Focus();
        if (!TypedText.IsVisible(text)) return;
        ConnectionController.Instance.SendMessageRequest([receiver], MessageChannel.Private, text, response =>
        {
            // After a failure the text returns to the field only if this friend's chat is still
            // open and nothing new has been typed.
            if (!response.Result.IsGeneralSuccsess() && OpenWith(receiver) is { inputText.Value: "" }) inputText.Value = text;
        });
    }

    public void OnClick_SelectEmoji()
    {
        Screens.GetPopup<SelectEmojiPopup>().Init(emojiArea, null, id =>
        {
            // Checked when an emoji is picked and not only when the selection opens, since the
            // friendship can end in between.
            if (MayWrite) ConnectionController.Instance.SendMessageRequest([playerID], MessageChannel.Private, UrlBuildAndParse.ParseEmojiString(id));
        });
        Screens.PopupDirectly<SelectEmojiPopup>(showWithTransparentPanel: true);
    }

    /// <summary>
    /// Updates the friend's data, the list, the controls and the rows that exist already. New
    /// message rows come only from ConstructChatObject.
    /// </summary>
    protected override void Refresh()
    {
        // Falls back to the last known data when the player is no longer a friend, so that the
        // name can still be shown.
        friendStatus = Player.friendStatus?.GetValueOrDefault(playerID) ?? friendStatus;
        var friends = friendPlaces.Keep(Player.GetFriends(), static friend => friend.playerKey);
        instantiateFriendSeletionItem.Fill(SingleSelectFriendPre, friends, (row, friend) => row.Init(friend, friend.playerKey == playerID));
        var name = chatPlayerTitleText.Content = friendStatus.tinyData?.playerName ?? "";
        notLoginMessageText.Content = !MayWrite ? FriendTexts.Get(FriendTexts.Common, "NoFriendMessage", name)
            : friendStatus.tinyData?.playerStatus == PeerCurrentStatus.Offline ? FriendTexts.Get(FriendTexts.Common, "NotOnlineMessage", name)
            : "";
        sendButton.SetInteractableAndGrey(MayWrite);
        emojiButton.SetInteractableAndGrey(MayWrite);
        // This can only hide the part; ConstructChatObject is what turns it on.
        emptyPart.Active &= MayWrite;
        instantiatePrivateChatItem.ForEach(static row => row.RefreshSelf());
        // Also after a reconnect, which has emptied the cache.
        if (chatRecord is null) Fetch(ShowFromBottom);
        // An open chat counts as read, so the friend's mark goes, and so do the sender's messages
        // in the bar.
        if (MayWrite && friendStatus.tinyData?.haveNewMessage == true) ConnectionController.Instance.SendCancelNewMessageRedHintRequest(playerID);
        if (Screens.FindLoaded(nameof(MessageBar)) is MessageBar bar) bar.FadeOutSameSenderMessage(playerID);
    }

    /// <summary>
    /// Refresh runs first, since it takes up the newest friend data, with which the rows are then
    /// drawn.
    /// </summary>
    private void LoadData()
    {
        inputText.Limit = UserMessageDBEntity.MaxLength;
        Refresh();
        ShowFromBottom();
    }

    /// <param name="then">Runs only if the popup still shows the same player.</param>
    private void Fetch(Action then)
    {
        var asked = playerID;
        ConnectionController.Instance.SendGetOnePrivateMessageRequest(asked, response =>
        {
            // By now the popup may have been destroyed, closed or bound to another friend, and
            // must not be redrawn for the old one.
            if (this == null || OpenWith(asked) != this) return;
            // Less than a full page means that the beginning is reached: 37 messages set the flag,
            // exactly 100 don't, so one more request may follow.
            hasOldest = (response.chatRecordToUpdate?.Count ?? 0) < GetOnePrivateMessageRequestAndResponseHandler.PageSize;
            then();
            // Comes after the redraw, because ConstructChatObject turns the image on as long as
            // the cache has no conversation.
            loadingImage.Active = false;
        });
    }

    private void ShowFromBottom()
    {
        ConstructChatObject();
        ScrollToBottom();
    }

    private void ConstructChatObject()
    {
        var (messages, own) = (chatRecord ?? [], Player.GetSmallData());
        // Only the newest messages get rows. The sender's key decides the side and whether the
        // player's or the friend's data goes with the row.
        instantiatePrivateChatItem.Fill(chatItemPre, [.. messages.TakeLast(maxShowCount)], (row, message) =>
            row.Init(message, message.SendPlayer_Key == own.playerKey ? own : friendStatus, isLeftSide: message.SendPlayer_Key != own.playerKey));
        // Shown if the cache holds more than the rows do, such as 25 messages with 10 shown, or if
        // at least a full page is cached and the server hasn't yet run out of older ones.
        readMoreButton.Active = messages.Count > maxShowCount || (!hasOldest && messages.Count >= GetOnePrivateMessageRequestAndResponseHandler.PageSize);
        loadingImage.Active = chatRecord is null;
        // An empty list is a fetched conversation without messages. A null one hasn't been fetched
        // and doesn't match.
        emptyPart.Active = chatRecord is [] && MayWrite;
    }

    private void ScrollToBottom()
    {
        // The layout has to take in the new rows first, or the position would be set for the old
        // height. 0 is the bottom.
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(rect.Content!);
        rect.VerticalPosition = 0;
    }
}
