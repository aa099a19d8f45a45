/*
 * Logs in a prepared account, gives some of its friends differing states, opens the friend panel
 * and then registers named steps that each open or change a screen. The steps build on one
 * another: SwitchPanel acts on the popup that the step before has opened, and the challenge is set
 * only in the callback of closing that popup.
 */
namespace ZarnGame.Client;

/// <summary>The veteran's friends, the ways to more of them, and an invitation to a battle.</summary>
public sealed class FriendsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var player = Player;
        var friends = player.GetFriends();
        // Counting from the end needs at least three friends with tinyData, or the index throws.
        friends[^1].tinyData!.playerStatus = PeerCurrentStatus.Offline;
        friends[^2].tinyData!.playerStatus = PeerCurrentStatus.InBattle;
        friends[^3].tinyData!.playerStatus = PeerCurrentStatus.InBattleResult;
        // The keys run from "0" to "8"; they must differ, since ToDictionary throws on a
        // duplicate.
        player.serverRecommendPlayer = Enumerable.Range(0, 9).Select(StrangerLike).ToDictionary(static card => card.playerKey);
        // Invitations wait for the lobby.
        MainPanel.isEverShow = true;
        Manager.PopupDirectly<FriendPanel>();
        Step("message", () => Manager.GetPanel<MessageBar>(EUIPanelType.Bar).AddNewItem(friends[1].tinyData!.playerName, "Come!", friends[1].playerKey));
        Step("invitations", () => Manager.PopupDirectly<AddFriendPanel>());
        Step("recommended", () => Manager.GetPopup<AddFriendPanel>().SwitchPanel(0));
        Step("no opponents", () => Manager.GetPopup<AddFriendPanel>().SwitchPanel(1));
        SendFriendFightEvent invitation = new(GameOPResultCode.Success, friends[0], inviteRoomID: 1, fightFair: true);
        Step("challenged", () => Manager.ClosePopupDirectly<AddFriendPanel>(() => ConnectionController.Instance.SetFriendFightInvitation(invitation)));
        Step("challenged in a popup", () => Manager.PopupDirectly<BattleInvitePanel>()!.Init(invitation));
        Step("lobby", () =>
        {
            Manager.ShowPanel<MainPanel>();
            string[] texts = ["Shall we have one more before dinner, or two?", UrlBuildAndParse.ParseEmojiString("Cool"), UrlBuildAndParse.deckPrefix];
            var bar = Manager.GetPanel<MessageBar>(EUIPanelType.Bar);
            // Zip stops at the shorter side, so the three texts go to the first three friends.
            foreach (var (text, friend) in texts.Zip(friends)) bar.AddNewItem(friend.tinyData!.playerName, text, friend.playerKey);
        });
        Step("sent", () => Manager.PopupDirectly<SendFriendRequestFadePanel>());

        SmallPlayerData StrangerLike(int number)
        {
            // The remainder lets few friends serve for nine cards: with four friends, number 5
            // takes friends[1]. It is copied first, so that the new key does not land on the
            // friend's own card.
            var card = friends[number % friends.Count].Copy();
            card.playerKey = $"{number}";
            return card;
        }
    }
}
