/*
 * Builds a veteran's account in the middle of an open event, shows the match-making panel for it,
 * and then walks through its popups. The data has to be in place before the panel is shown,
 * because the panel reads the player while it refreshes. Each step after the first closes the
 * popup of the step before and opens its own from there.
 */
namespace ZarnGame.Client;

/// <summary>The panel of the fair fight in the middle of a round, its popups and its boards.</summary>
public sealed class FairFightScene : InterfaceScene
{
    /// <summary>The event with a promoted card and blessings.</summary>
    private const int EventId = 1;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var (player, now) = (Player, TimeControl.GetNowTime());
        var occurrence = new PvPFairFightEventMainDBEntity(EventId, now.AddDays(-1), now.AddDays(2), now.AddDays(3));
        // The round records and the entry flag below are stored under this key, so it must be set
        // before them.
        occurrence.key = player.currentPvPFairFightEvent!.key;
        occurrence.ThisEventOpenTime.Insert(0, (now, now.AddHours(2)));
        player.currentPvPFairFightEvent = occurrence;
        // Only the second round is marked active: 4 wins and 1 loss.
        player.playerPvPFairFightOverallData = new()
        {
            [occurrence.key] = [new() { thisRoundWinTime = 7 }, new() { IsActiveRound = true, thisRoundWinTime = 4, thisRoundLoseTime = 1 }],
        };
        // Marks the first visit as done, so that the panel doesn't present the promoted card by
        // itself before the "guest" step does.
        player.SetFlag($"EnterFairFight_{occurrence.key}", "true");

        var panel = Manager.GetPanel<PvPFairMatchMakingPanel>();
        panel.SetData(occurrence);
        Manager.ShowPanel<PvPFairMatchMakingPanel>();

        Step("guest", () => Manager.PopupDirectly<PvPFairHasPromoteCardPopup>()!.Init(occurrence.GetDetailExcel()));
        Step("rules", () => Manager.ClosePopupDirectly<PvPFairHasPromoteCardPopup>(panel.Onclick_InfoBtn));
        Step("board", () => Manager.ClosePopupDirectly<FairFightInformationDetailPopup>(panel.Onclick_Rank));
        Step("reward", () => Manager.ClosePopupDirectly<FairFight_LeaderBoardPopup>(() =>
        {
            Manager.GetPopup<PvPFairFight_CharLeaderboardRewardPopup>().SetData_BeforePopup(new()
            {
                fairfightDB = occurrence, leaderBoardTarget = ELeaderBoardTarget.WinCountWithDesireHero, myData = new() { globalRank = 3, score = 9 },
            });
            Manager.PopupDirectly<PvPFairFight_CharLeaderboardRewardPopup>();
        }));
    }
}
