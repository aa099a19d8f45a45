using Engine;

namespace ZarnGame.Client;

/// <summary>A row of the private chat: the union chat's line, on the left or on the right.</summary>
[NeedsRect]
public class SinglePrivateChatItem : Component
{
    [Part] private ChatPrefabBase SelfChatPrefab = null!;
    [Part] private ChatPrefabBase OtherChatPrefab = null!;

    [NotCopied] public UserMessageDBEntity? message;

    public void Init(UserMessageDBEntity shown, SmallPlayerData sender, bool isLeftSide)
    {
        OtherChatPrefab.Object.Active = isLeftSide;
        SelfChatPrefab.Object.Active = !isLeftSide;
        var chatObject = isLeftSide ? OtherChatPrefab : SelfChatPrefab;
        chatObject.UpdateUI(sender, shown.SendTime);
        if (message?.Key != shown.Key) chatObject.SetMessage(sender.tinyData?.playerName ?? "", shown.SendMessage);
        message = shown;
        Object.Rect.Height = chatObject.Object.Rect.Height;
    }

    /// <summary>Draws what depends on the player's data again.</summary>
    public void RefreshSelf()
    {
        var chatObject = SelfChatPrefab.Object.Active ? SelfChatPrefab : OtherChatPrefab;
        if (chatObject.messageObject != null) chatObject.messageObject.RefreshSelf();
    }
}
