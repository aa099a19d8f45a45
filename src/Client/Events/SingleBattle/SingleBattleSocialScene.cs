/*
 * Shows the friends' side of the leaderboard on a simulated social network, then the two popups
 * about changed ranks and the testers' popup. After the first step, each one closes the popup that
 * was open before, so their order matters.
 */
namespace ZarnGame.Client;

/// <summary>What only players of the social network see of the single battle, and the testers' tools.</summary>
public sealed class SingleBattleSocialScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        // The simulated network and the tab's flag are set before the board opens, so that it
        // opens with both in place.
        PlatformKits.Current.SocialNet = new SimulatedPlatform();
        var board = Manager.GetPopup<SingleBattle_LeaderBoardPopup>();
        board.HasSocialTab = true;
        Manager.PopupDirectly<SingleBattle_LeaderBoardPopup>();

        Step("connected", () =>
        {
            // The login method has to change before the friends' board is clicked, since this step
            // shows the connected state.
            Player.playerDBEntity!.LoginMethod = LoginType.SocialNet;
            board.OnClick_SNFriendLeaderBoard();
        });
        Step("overtaken", () => Manager.ClosePopupDirectly<SingleBattle_LeaderBoardPopup>(() =>
            Manager.PopupDirectly<SNLeaderBoardChangeRankPopup>()!.TestFunction(1)));
        Step("overtaking", () => Manager.ClosePopupDirectly<SNLeaderBoardChangeRankPopup>(() =>
            Manager.PopupDirectly<SNLeaderBoardChangeRankUpPopup>()!.TestFunction(4)));
        Step("testers", () => Manager.ClosePopupDirectly<SNLeaderBoardChangeRankUpPopup>(() => Manager.PopupDirectly<TestSingleBattlePopup>()));
    }
}
