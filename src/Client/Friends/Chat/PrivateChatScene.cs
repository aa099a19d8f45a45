/*
 * Opens the chat and the popups for friends in turn: a conversation with new messages, an empty
 * one, then sharing, sending a gift and a union's gift. From the share step on, each step closes
 * the popup before it, so the order has to stay.
 */
namespace ZarnGame.Client;

/// <summary>The veteran's conversation, one that hasn't begun, and the popups that send things to friends.</summary>
public sealed class PrivateChatScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var player = Player;
        var friends = player.GetFriends();
        // Once opened, a conversation has no new messages.
        var silent = friends.Find(static friend => !friend.tinyData!.haveNewMessage)!;
        // The account needs one friend with new messages and one without, since Find gives null
        // when nothing matches.
        PrivateChatPanel.Open(friends.Find(static friend => friend.tinyData!.haveNewMessage)!);
        Step("empty", () => PrivateChatPanel.Open(silent));
        Step("share", () => Manager.ClosePopupDirectly<PrivateChatPanel>(static () => ShareToFriendPopup.Open(static popup => popup.SetData(deckCards: []))));
        Step("gift", () => Manager.ClosePopupDirectly<ShareToFriendPopup>(() =>
        {
            LobbyFeatures.Get<FriendsFeature>().TryShareGift(player.playerItems["UnionGift"].excel!, count: 3);
            // Picks the second row, so the popup must list at least two friends.
            Manager.GetPopup<SendShareGiftPopup>().friendPrefabList[1].OnClick_Row();
        }));
        Step("union's gift", () => Manager.ClosePopupDirectly<SendShareGiftPopup>(() => Manager.PopupDirectly<GetGuildSharedPlayerItemPanel>()!
            .Init(new() { rewardType = FinalRewardType.PlayerItem, stringParam = "Hourglass", quantity = 2 }, null)));
    }
}
