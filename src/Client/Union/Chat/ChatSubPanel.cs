/*
 * Runs the chat tab's controls and decides what counts as unread. Show notes the old read time,
 * builds the list and only then reports the log as read; RefreshData renews the badge, buttons and
 * rows from UnionPanel.unionData. Messages and emojis go out through ConnectionController, and the
 * input line is cleared without waiting for the answer. The list itself, its paging and its
 * scrolling are handled by the other parts of the class, which call back here for the shared gift
 * button and for MarkAsRead.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The chat tab: the union's log, an input line, and beside them the union's badge and ways to ask and to give.</summary>
public partial class ChatSubPanel : UnionSubPanel
{
    private const int HintPriority = 10;

    [Part] public RectTransform emojiArea = null!;
    [Part] public UnionItemUI union = null!;
    [Part] public Text onlinePlayerText = null!;
    [Part] public InputField messageInputField = null!;
    [Part] public ButtonAnimationComponent sendButton = null!;
    [Part] public SceneObject resetWaitButton = null!;
    [Part] public SceneObject showGuldSharedGiftInfoButton = null!;
    [Part] public SceneObject notReceiveSharedGiftButtonObject = null!;
    [Part] public Text notReceiveSharedGiftAmountText = null!;

    private static UnionData Union => UnionPanel.unionData;

    /// <summary>The first gift for the union that is not sold out, of all shops that sell some; <c>null</c> if there is none.</summary>
    private static (string ShopId, ShopSlotDBEntity Slot)? GiftOffer =>
        (from shop in Player.GetAllShowedGuildRelatedShopData().Values
         from slot in shop.slotTable.Values
         where ShopSlotBase.CanBuy(slot)
         select ((string, ShopSlotDBEntity)?)(shop.shopId, slot)).FirstOrDefault();

    /// <summary>
    /// Without a player record the comparison is with null and thus false, so nothing counts as
    /// unread.
    /// </summary>
    private static IEnumerable<UnionLogData> UnreadLogs =>
        Union.unionLogData.Values.Where(static log => log.LogTime > Player.playerDBEntity?.LastReadUnionMsgTime);

    /// <summary>What the player did is no news for them, but of their own gift they get a share, too.</summary>
    public static int NotReadMessageAmount() =>
        UnreadLogs.Count(static log => log is UnionEveryOneGiftLogData || !UnionUIHelper.Instance.IsSelf(log.SenderKey));

    public static void ShowGiftOffer(Vector3 from)
    {
        // The pattern doesn't match null, so nothing opens when there is no offer.
        if (GiftOffer is var (shopId, slot)) Screens.GetPanel<ShopPanel>().OnPressBuy(slot, from, shopId);
    }

    public override bool Init()
    {
        // The handlers below are attached only if the base class agrees, so a refused call adds
        // none.
        if (!base.Init()) return false;
        messageInputField.Limit = GameDefinitions.Instance.MAX_UNION_CHAT_LETTERS;
        messageInputField.Changed.Add(CheckHasText);
        messageInputField.EditEnded.Add(_ =>
        {
            // Editing that ends in any other way keeps the text unsent. After Enter the field
            // takes the focus again, so the next line can be typed at once.
            if (messageInputField.EndedBy != EditEnd.Enter) return;
            OnClick_SendMessage();
            messageInputField.Focus();
        });
        scrollRect.Changed.Add(_ => OnScrollValueChange());
        return true;
    }

    public override void Show()
    {
        // Read before base.Show, so that showing a tab that is already open neither scrolls the
        // player down nor moves the marker for new messages.
        var wasShown = isShow;
        base.Show();
        if (!wasShown)
        {
            // Must come before MarkAsRead, whose request moves the real read time on;
            // PlaceNewMsgObject needs the old one to find the first unread entry.
            readUpTo = Player.playerDBEntity!.LastReadUnionMsgTime;
            // Must come before UpdateLogPanel, which loads just the newest page when the view is
            // at the bottom, but otherwise reaches back to the oldest entry that was loaded.
            ScrollToBottom();
            UpdateLogPanel();
        }
        MarkAsRead();
    }

    public override void RefreshData()
    {
        if (!isShow || Union.unionDB is not { } record) return;
        union.SetData(new TinyUnionData(record));
        messageInputField.Hint!.GetComponent<Text>()!.Content = UnionTexts.Of("UIUnionChat", "PlaceHolder", messageInputField.Limit);
        showGuldSharedGiftInfoButton.Active = GiftOffer is not null;
        CheckHasText(messageInputField.Value);
        onlinePlayerText.Content = UnionTexts.Of("UIUnionChat", "OnlinePlayer", Union.OnlineMemberCount, Union.unionMembers.Count);
        UpdateCardRequestTitle();
        RefreshEntries();
    }

    public override void UpdateCardRequestTitle() => resetWaitButton.Active = ResetPrice() > 0;

    public override void UpdateOwnHint(out bool ShowHint, out string stringToShowInHint, out Sprite? spriteToShow, out int priority)
    {
        base.UpdateOwnHint(out ShowHint, out stringToShowInHint, out spriteToShow, out priority);
        // The hint reads "1" however many messages are unread.
        if (NotReadMessageAmount() > 0)
        {
            ShowHint = true;
            stringToShowInHint = "1";
            spriteToShow = StaticDataGetter.LoadHintIcon("RedHintCircle");
            priority = HintPriority;
        }
    }

    public void OnClick_SendMessage()
    {
        var text = messageInputField.Value;
        if (!TypedText.IsVisible(text)) return;
        ConnectionController.Instance.SendAddUnionLogRequest(new UnionChatLogData(text), answer =>
        {
            // A refused text is put back only if the field is still empty, so it doesn't overwrite
            // what the player has typed since. The panel may also be gone by the time the answer
            // arrives.
            if (!answer.Result.IsGeneralSuccsess() && this != null && messageInputField.Value.Length == 0) SetInput(text);
        });
        SetInput("");
        ScrollToBottom();
    }

    public void OnClick_SelectEmoji()
    {
        Screens.GetPopup<SelectEmojiPopup>().Init(emojiArea, onHideCallback: null, SendEmoji);
        Screens.PopupDirectly<SelectEmojiPopup>(showWithTransparentPanel: true);
    }

    public void OnClick_UnionInfo() => UnionInfoPopup.Open(Union);

    public void OnClick_RequestCard()
    {
        // The popup would let the player choose a card, only to refuse it.
        var waiting = CardRequestRules.CheckMayAsk(Player);
        // CheckMayAsk decides first. If it refuses while an earlier request is in the state
        // CanReceive, the player is told to collect; any other refusal shows its own result code.
        if (waiting.IsGeneralSuccsess()) SelectCardRequestPopup.Open();
        else if (UnionCardSubPanel.StateNow() == UnionCardSubPanel.AskCardState.CanReceive)
            Screens.ShowLifeTimeMessage(UnionTexts.Get("CollectRequestFirst"), 2.5f);
        else Screens.ShowErrorMessage(waiting, 1.5f);
    }

    public void OnClick_ResetCardRequestCooldown() =>
        Screens.Ask(UnionTexts.Get("ResetCardRequestCooldown", ResetPrice()), ConnectionController.Instance.SendResetCardRequestCooldownRequest);

    public void Onclick_ShowGuildGiftInfo() => ShowGiftOffer(showGuldSharedGiftInfoButton.Transform.Position);

    public void Onclick_GoToLastestNotReceiveGift()
    {
        // The list is sorted by key, so its last gift is the newest. An empty list doesn't match,
        // and the click does nothing.
        if (NotReceiveAndValieSharedGift() is [.., var newest]) ShowDesireLogByLogKey(newest.LogKey);
    }

    private static int ResetPrice()
    {
        var reset = new ResetCardRequestCooldownGOP();
        // Run before the price is read, as only this call hands the player to the new operation.
        // Its result is ignored, so a refusal doesn't show here.
        reset.check(Player);
        return reset.requireDiamond;
    }

    /// <summary>
    /// A gift belongs here as long as the check for receiving it succeeds, so one that the player
    /// has no claim to isn't counted.
    /// </summary>
    private static List<UnionEveryOneGiftLogData> NotReceiveAndValieSharedGift() =>
    [
        .. Union.unionLogData.Values.OfType<UnionEveryOneGiftLogData>()
            .Where(static log => new UnionGift_ReceiveGiftGOP(log.shareGiftID).check(Player).IsGeneralSuccsess()).OrderBy(static log => log.LogKey),
    ];

    private static void MarkAsRead()
    {
        // Tests UnreadLogs, not NotReadMessageAmount, so the player's own lines move the read time
        // on as well. Without unread logs no request is sent.
        if (UnreadLogs.Any()) ConnectionController.Instance.SendReadUnionMsgRequest();
    }

    private void SendEmoji(string emojiId)
    {
        ConnectionController.Instance.SendAddUnionLogRequest(new UnionEmojiLogData(emojiId));
        ScrollToBottom();
    }

    /// <summary>
    /// Calls CheckHasText itself, so the button is right after a change by code whether or not the
    /// field reports it.
    /// </summary>
    private void SetInput(string text) => CheckHasText(messageInputField.Value = text);

    /// <summary>
    /// The same test as in OnClick_SendMessage, so the button is grey just when a click would send
    /// nothing.
    /// </summary>
    private void CheckHasText(string text) => sendButton.SetInteractableAndGrey(TypedText.IsVisible(text));

    private void ShowNotReceiveSharedGiftObject()
    {
        // Counts over the whole log, including gifts on pages that have no entry yet; a click on
        // the button loads those pages.
        var count = NotReceiveAndValieSharedGift().Count;
        notReceiveSharedGiftButtonObject.Active = count > 0;
        notReceiveSharedGiftAmountText.Content = $"{count}";
    }
}
