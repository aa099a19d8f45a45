/*
 * Walks through the single-battle panel and the popups reached from it, as a series of named steps
 * for a logged-in veteran. The steps depend on their order: several close the popup that an
 * earlier step left open before they open the next, so a step can't be moved alone. The reward
 * popup at the end is fed with responses built here around the player's own run.
 */
namespace ZarnGame.Client;

/// <summary>The panel of the single battle, its boards, and what they open.</summary>
public sealed class SingleBattleScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var run = Player.SingleBattle_Current!.Values.First();
        SingleModeMatchMakingPanel.Open(run);
        var panel = Manager.GetPanel<SingleModeMatchMakingPanel>();

        Step("buffs", panel.OnClick_Buffs_Info);
        Step("board", () => Manager.ClosePopupDirectly<SingleBattle_BuffInfoPopup>(panel.Onclick_RankBtn));
        // Clicks the last row of the board, so the board must be the current popup and have at
        // least one row.
        Step("deck", () => Manager.currentPopup!.Object.GetComponentsInChildren<SingleBattle_LeaderBoardPopupItem>().Last().Onclick_Info());
        Step("union", () => Manager.ClosePopupDirectly<SingleBattle_DeckInfoPopup>(() =>
            Manager.GetPopup<SingleBattle_LeaderBoardPopup>().OnClick_SwitchPanel((int)ELeaderBoardTarget.Guild)));
        Step("share", () => SingleBattle_ShareRankingPopup.Open(run.leaderboardId, ELeaderBoardTarget.TopPlayers, 3, 9840));
        Step("reward", () => Manager.ClosePopupDirectly<SingleBattle_ShareRankingPopup>(() =>
        {
            // The response has to be set before the popup opens. Rank 2 has a reward, the
            // out-of-range rank in the next step has none.
            Manager.GetPopup<SingleBattle_LeaderboardRewardPopup>()
                .SetData_BeforePopup(new GetSingleBattleInfoResponse { SingleBattle_WithReward = run, rank = 2, score = 9840 });
            Manager.PopupDirectly<SingleBattle_LeaderboardRewardPopup>();
        }));
        Step("no reward", () => Manager.ClosePopupDirectly<SingleBattle_LeaderboardRewardPopup>(() =>
            Manager.GetPopup<SingleBattle_LeaderboardRewardPopup>().SetData_BeforePopup(new GetSingleBattleInfoResponse
            {
                SingleBattle_WithReward = run, rank = GameDefinitions.Instance.LEADERBOARD_OUT_OF_RANGE_RANK, score = 120,
            })));
    }
}
