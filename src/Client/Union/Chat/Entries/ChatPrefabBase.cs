using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A line of the union's or of a private chat: who wrote it and when, and below that a message object of the line's kind.</summary>
[NeedsRect]
public class ChatPrefabBase : Component
{
    [Part] public Text playerName = null!;
    [Part] public Image portrait = null!;
    [Part] public Text logTime = null!;
    [Part] public RectTransform messageTransform = null!;
    [Part] public ClickPlayerAndProducePopup subMenu = null!;

    /// <summary>The template is that of the player's own lines, on the right.</summary>
    public bool isSelf;

    /// <summary>The entry's height besides its message.</summary>
    public int baseHeight = 60;

    [NotCopied] public MessageObjectBase? messageObject;
    [NotCopied] public SmallPlayerData? sender;
    [NotCopied] private string? templateName;

    public void UpdateUI(SmallPlayerData smallData, DateTime time)
    {
        var own = Player.playerDBEntity;
        sender = smallData;
        portrait.Sprite = UnionUIHelper.Instance.GetSmallPortrait(smallData.playerKey, smallData.tinyData);
        playerName.Content = smallData.playerKey == own?.PlayerKey ? own.AccountName : smallData.tinyData?.playerName ?? "";
        logTime.Content = ReplayTexts.AgeOf(time);
        subMenu.Init(SubPanelManager.Instance.GetButtons(smallData, SubMenuButtonType.AddFriend, SubMenuButtonType.Battle, SubMenuButtonType.FairBattle,
            SubMenuButtonType.Chat, SubMenuButtonType.Information, SubMenuButtonType.Unfriend));
    }

    public void SetMessage(UnionChatLogData logData)
    {
        MessageObjectFor(logData.GetLogType()).Init(logData);
        UpdateContentSize();
    }

    /// <summary>For private messages, whose kind is read from the text.</summary>
    public void SetMessage(string senderName, string message)
    {
        var kind = UrlBuildAndParse.IsDeckURL(message) ? ChatLogType.ShareDeck
            : UrlBuildAndParse.IsReplayURL(message) ? ChatLogType.ShareReplay
            : UrlBuildAndParse.IsInviteURL(message) ? ChatLogType.InviteUnion
            : UrlBuildAndParse.IsEmoji(message) ? ChatLogType.Emoji
            : ChatLogType.Chat;
        MessageObjectFor(kind).Init(senderName, message);
        UpdateContentSize();
    }

    /// <summary>Message objects size themselves when they are filled, so the height is right at once, also while the entry is hidden.</summary>
    public void UpdateContentSize() => Object.Rect.Height = baseHeight + (messageObject != null ? messageObject.Object.Rect.Height : 0);

    private MessageObjectBase MessageObjectFor(ChatLogType kind)
    {
        string name = kind switch
        {
            ChatLogType.CardRequest => nameof(CardRequestObject),
            ChatLogType.ShareReplay => nameof(ShareReplayObject),
            ChatLogType.ShareDeck => nameof(ShareDeckObject),
            ChatLogType.InviteUnion => nameof(InviteUnionObject),
            ChatLogType.UnionEveyOneGift => nameof(UnionGiftPackageObject),
            ChatLogType.Emoji => nameof(EmojiObject),
            _ => isSelf ? "SelfMessageObject" : "MessageObject",
        };
        if (messageObject != null && name == templateName) return messageObject;
        if (messageObject != null)
        {
            messageObject.Object.Active = false;
            Destroy(messageObject.Object);
        }

        var made = SceneObject.Instantiate(StaticDataGetter.LoadChatObject(name), messageTransform);
        made.Rect.AnchorMin = made.Rect.AnchorMax = made.Rect.Pivot = messageTransform.Pivot;
        made.Rect.AnchoredPosition = Vector2.Zero;
        templateName = name;
        return messageObject = made.GetComponent<MessageObjectBase>()!;
    }
}
