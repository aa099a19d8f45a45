/*
 * Each action ties a button type to what Run does with the data on the clicked button. Friend
 * requests and battles go to ConnectionController, while chatting, sharing and union mail open a
 * panel or popup. The actions hold no state of their own, so the button must carry what its action
 * reads.
 */
namespace ZarnGame.Client;

// What the context menu's entries about friends do.

internal sealed class AddFriendAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.AddFriend;

    /// <summary>The entry for an opponent without account.</summary>
    public static SubMenuButton ForAI(SmallPlayerData card, string aiID, string aiName) => SubPanelManager.Instance.GetButtonStruct(
        SubMenuButtonType.AddFriend, card,
        _ => new SendAddAIFriendGOP(aiID, aiName).check(Player).IsGeneralSuccsess()
            ? ShowButtonEnum.Interatable
            : ShowButtonEnum.NotInteractable,
        _ => ConnectionController.Instance.SendAddAIFriendRequest(aiID, aiName))!;

    /// <summary>
    /// This is for opponents with an account, as it needs their player key. ForAI builds its own
    /// button with an ID and a name instead.
    /// </summary>
    public override void Run(SubMenuButton button) => ConnectionController.Instance.SendAddFriendRequest(button.smallPlayerData!.playerKey);
}

internal sealed class UnfriendAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Unfriend;

    public override void Run(SubMenuButton button) => ConnectionController.Instance.SendDeleteFriendRequest(button.smallPlayerData!.playerKey);
}

internal sealed class BattleAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Battle;

    /// <summary>
    /// A battle that isn't fair is requested at once, without an ad.
    /// </summary>
    public override void Run(SubMenuButton button) => ConnectionController.Instance.SendFriendFightRequest(button.smallPlayerData!.playerKey, fair: false);
}

internal sealed class FairBattleAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.FairBattle;

    /// <summary>
    /// If the game's settings ask for an ad, the invitation is sent only after the ad function
    /// calls back.
    /// </summary>
    public override void Run(SubMenuButton button) => ConnectionController.Instance.SendFriendFightRequest(button.smallPlayerData!.playerKey, fair: true);
}

internal sealed class ChatAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Chat;

    public override void Run(SubMenuButton button) => PrivateChatPanel.Open(button.smallPlayerData!);
}

internal sealed class ShareDeckToFriendAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.ShareDeckToFriend;

    /// <summary>
    /// The cards exist only on a SubMenuDeckButton; with another button type the cast throws when
    /// the popup is set up.
    /// </summary>
    public override void Run(SubMenuButton button) => ShareToFriendPopup.Open(popup => popup.SetData(((SubMenuDeckButton)button).deckCards));
}

internal sealed class ShareReplayToFriendAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.ShareReplayToFriend;

    /// <summary>
    /// In the same way, this needs a SubMenuReplayButton, which holds the replay.
    /// </summary>
    public override void Run(SubMenuButton button) => ShareToFriendPopup.Open(popup => popup.SetData(((SubMenuReplayButton)button).replay));
}

internal sealed class InviteUnionByChatAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.InviteUnionByChat;

    public override void Run(SubMenuButton button)
    {
        // The union on the button comes first, then the player's own. With neither, no popup
        // opens.
        var union = ((SubMenuInviteUnionButton)button).union ?? Player.playerUnion?.unionDB;
        if (union is not null) ShareToFriendPopup.Open(popup => popup.SetData(union));
    }
}

internal sealed class SendUnionMsgAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.SendUnionMsg;

    /// <summary>
    /// The mail popup gets nothing from the button.
    /// </summary>
    public override void Run(SubMenuButton button) => Screens.PopupDirectly<SendUnionMailPopup>();
}
