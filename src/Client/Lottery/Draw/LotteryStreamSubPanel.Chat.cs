/*
 * Keeps the latest chat lines up to a limit, lists them in a scroll view and sends what the player
 * types, with a pause between messages. New lines are appended and the list is redrawn; the page's
 * SetData redraws it too, with the lines kept so far. The page's OnFrame runs the pause down.
 */
using Engine;

namespace ZarnGame.Client;

// The viewers' chat beside the stage.
public partial class LotteryStreamSubPanel
{
    /// <summary>Up to this scroll position the reader counts as being at the bottom.</summary>
    private const float NearBottom = 0.05f;

    [Part] public InputField chatInput = null!;
    [Part] public Text txt_SendBtn = null!;
    [Part] public SceneObject img_SendBtn = null!;
    [Part] public SceneObject btn_ChatToBot = null!;
    [Part] private ButtonAnimationComponent sendButton = null!;
    [Part] private ScrollView chatScroll = null!;
    [Part] private RectTransform chatGrid = null!;
    [Part] private SingleChatObject chatTemplate = null!;
    [Part] private SceneObject noChat = null!;
    [Part] private Image ownPortrait = null!;

    [NotCopied] private readonly List<LotteryChatDBEntity> allChats = [];
    [NotCopied] private readonly List<SingleChatObject> allChatItems = [];
    [NotCopied] private float chatCoolDown;

    /// <summary>
    /// Position 0 is the bottom. A list shorter than its window never counts as scrolled up.
    /// </summary>
    private bool IsScrolledUp => chatGrid.Size.Y >= chatScroll.Object.Rect.Size.Y && chatScroll.VerticalPosition > NearBottom;

    public void GetNewChat(List<LotteryChatDBEntity> lines)
    {
        allChats.AddRange(lines);
        // Drops the oldest lines: with a limit of 50, 53 lines lose their first 3. Max keeps the
        // count from going negative.
        allChats.RemoveRange(0, Math.Max(0, allChats.Count - GameDefinitions.Instance.LOTTERY_CHAT_MAXCOLUMN));
        CreateChat();
    }

    /// <summary>
    /// During the pause the typed text stays in the field. Text with nothing visible in it is
    /// neither sent nor starts a pause.
    /// </summary>
    public void OnClick_SendChat()
    {
        if (chatCoolDown > 0) LotteryTexts.Toast("ChatCoolDown");
        else if (TypedText.IsVisible(chatInput.Value))
        {
            new ChatInLotteryRequestAndResponseHandler(ELotteryChatOpMode.Chat, chatInput.Value).Send();
            chatCoolDown = GameDefinitions.Instance.LOTTERY_CHAT_COOLDOWN;
            chatInput.Value = "";
            ShowSendButton();
        }
    }

    public void OnChatEditEnded()
    {
        if (chatInput.EndedBy == EditEnd.Enter) OnClick_SendChat();
    }

    public void OnClick_ChatToBottom()
    {
        chatScroll.VerticalPosition = 0;
        UpdateToBottomButton();
    }

    public void UpdateToBottomButton() => btn_ChatToBot.Active = IsScrolledUp;

    private void SetUpChat()
    {
        SingleChatObject.ShowPortrait(ownPortrait, Player.playerDBEntity!.PortraitID);
        ShowSendButton();
        CreateChat();
    }

    /// <summary>Shows the kept lines. A reader who has scrolled up isn't moved.</summary>
    private void CreateChat()
    {
        // Read before the list is filled, because new lines change the height that the answer
        // depends on.
        var follows = !IsScrolledUp;
        allChatItems.Fill(chatTemplate, allChats, static (item, line) => item.SetData(line));
        noChat.Active = allChats.Count == 0;
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(chatGrid);
        if (follows && chatGrid.Size.Y >= chatScroll.Object.Rect.Size.Y) chatScroll.VerticalPosition = 0;
        UpdateToBottomButton();
    }

    private void UpdateChatCoolDown()
    {
        if (chatCoolDown <= 0) return;
        var seconds = (int)chatCoolDown;
        chatCoolDown -= Clock.FrameTime;
        // Redraws only when the whole second changes, as from 3.01 to 2.99. The first test catches
        // the end, where 0.01 and -0.01 both truncate to 0.
        if (chatCoolDown <= 0 || (int)chatCoolDown != seconds) ShowSendButton();
    }

    private void ShowSendButton()
    {
        var isReady = chatCoolDown <= 0;
        img_SendBtn.Active = isReady;
        txt_SendBtn.Object.Active = !isReady;
        txt_SendBtn.Content = TimeControl.GetTimeFormatShort(TimeSpan.FromSeconds((int)chatCoolDown), showZero: false);
        // Stays clickable while it looks disabled, so that a click during the pause still brings
        // up the message.
        sendButton.SetInteractable(interactable: true, showInteractable: isReady);
    }
}
