/*
 * Turns the raw text of a message into a row of the bar: Init sorts it into chat, emoji or share
 * and fills the parts, then Show starts its time and animation. The bar owns the row, counts
 * remainSecond down and returns the row to a pool, so Init must overwrite what an earlier message
 * left. A click first lets the bar fade this sender's messages and then opens what the message
 * leads to.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One message in the <see cref="MessageBar"/>. A click opens the chat with its sender.</summary>
[NeedsRect]
public class SingleMessageInMessageBar : Component
{
    public const string Category = "UIMessageBar";

    [Part] private Image portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private Text contentText = null!;
    [Part] private TruncateTextToEllipsis truncateScript = null!;
    [Part] private SingleEmojiObject emojiObj = null!;
    [Part] private SceneObject guildInfoBtn = null!;
    [Part] private PieceImage back = null!;
    [Part] private Animator animator = null!;

    /// <summary>
    /// Seconds left. The bar lowers it only while it is shown, and fades the row out at 0 or below.
    /// </summary>
    [NotCopied] public float remainSecond;
    [NotCopied] public string m_SenderPlayerKey = "";
    [NotCopied] private int unionKey;
    [NotCopied] private string inviterKey = "";

    public enum MsgType
    {
        Chat,
        Emoji,
        Share,
    }

    /// <summary>It invites to the union that the player is in by now.</summary>
    public bool IsAnswered => guildInfoBtn.Active && Player.UnionKey == unionKey;

    /// <summary>
    /// Null for someone who isn't a friend: such a row gets portrait 0.
    /// </summary>
    private SmallPlayerData? Sender => Player.friendStatus?.GetValueOrDefault(m_SenderPlayerKey);

    public void Init(string name, string content, string senderPlayerKey)
    {
        m_SenderPlayerKey = senderPlayerKey;
        nameText.Content = name;
        portrait.ShowPortrait(Sender?.tinyData?.portraitID ?? 0);
        guildInfoBtn.Active = UrlBuildAndParse.IsInviteURL(content);
        // Runs for other texts too, so a reused row doesn't keep the keys of an earlier
        // invitation.
        UrlBuildAndParse.ResolveInviteToUnionURL(content, out unionKey, out inviterKey, out _);
        // The first match wins. An invitation to a union matches none of the tests and stays of
        // type Chat, but a readable text replaces its link.
        var (type, text) = UrlBuildAndParse.IsDeckURL(content) ? (MsgType.Share, TextOf("shareDeckText"))
            : UrlBuildAndParse.IsReplayURL(content) ? (MsgType.Share, TextOf("shareReplayText"))
            : UrlBuildAndParse.IsEmoji(content) ? (MsgType.Emoji, "")
            : (MsgType.Chat, guildInfoBtn.Active ? TextOf("InviteToGuild") : content);
        contentText.Content = truncateScript.Truncate(text);
        back.Piece = $"row mine={(type == MsgType.Share ? "yes" : "no")}";
        emojiObj.Object.Active = type == MsgType.Emoji;
        if (type == MsgType.Emoji) emojiObj.InitialAtBattle(UrlBuildAndParse.ResolveEmojiId(content));

        static string TextOf(string id) => Localizer.GetLocalization(Category, id);
    }

    public void Show(float seconds)
    {
        remainSecond = seconds;
        // The trigger is set only on an active animator, since a message can arrive while the bar
        // is hidden.
        if (animator.IsActiveAndEnabled) animator.SetTrigger("Show");
        // The sound belongs to the lobby alone; during a search the message appears without it.
        if (BattleFlow.Instance.Place == PlayerPlace.Lobby) AudioManager.Instance.PlaySound(TriggerEvent.NewMessage);
    }

    /// <summary>
    /// Only starts the animation. The bar takes the row off its list and gives it back to the pool
    /// after a delay.
    /// </summary>
    public void FadeOut()
    {
        if (animator.IsActiveAndEnabled) animator.SetTrigger("Hide");
    }

    /// <summary>
    /// A message from someone who isn't a friend only fades, and no chat opens.
    /// </summary>
    public void OnClick()
    {
        FadeOutWithOthers();
        if (Sender is { } friend) PrivateChatPanel.Open(friend);
    }

    public void OnClick_GuildInfo()
    {
        FadeOutWithOthers();
        // Uses the union and the inviter that Init read from the link.
        ConnectionController.Instance.SendGetOtherUnionData([unionKey], isForceOpen: true, inviterKey: inviterKey);
    }

    /// <summary>What the player opens isn't covered by this sender's messages.</summary>
    private void FadeOutWithOthers() => Screens.GetPanel<MessageBar>(EUIPanelType.Bar).FadeOutSameSenderMessage(m_SenderPlayerKey);
}
