/*
 * Gives tutorials two conditions and one action for the fair fight. A condition finds the first
 * reward that can be claimed on the named board and wasn't offered before; the action looks it up
 * again, marks it as offered, and requests the board to fill the matching reward popup.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>Lets the lobby offer the rewards of the fair fight's boards.</summary>
internal sealed class FairFightVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [HasFairFightEvent] = _ => StartPvPFairBattleGOP.IsOpenTo(Player),
        [PvPFairFight_CheckGetLeaderboardReward] = board => Claimable(board) is null ? null : true,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [PopupPvPFairFightReward] = static action => Offer(Claimable(action.strParam1)),
    };

    private static PvPFairFightPlayerLeaderboardDBEntity? Claimable(string board) =>
        Player.playerPvPFairFightleaderboardData.Values.SelectMany(static records => records)
            .FirstOrDefault(record => record.isActivityAbleToGetReward && $"{record.leaderboardTarget}" == board && !WasOffered(NameOf(record)));

    /// <summary>
    /// Holds both event and board, so an offer for one board doesn't silence another board or the
    /// same board in a later event.
    /// </summary>
    private static string NameOf(PvPFairFightPlayerLeaderboardDBEntity record) => $"FairFightReward/{record.eventkey}/{record.leaderboardTarget}";

    private static void Offer(PvPFairFightPlayerLeaderboardDBEntity? record)
    {
        if (record is null) return;
        // Marked before the request is sent, so Claimable skips this record from now on, whether
        // or not a popup opens in the end.
        MarkOffered(NameOf(record));
        new GetLeaderBoardRequestAndResponseHandler(ELeaderBoardType.FairFight, record.leaderboardTarget, "", record.eventkey, 0, 0, false, static board =>
        {
            var popup = board.leaderBoardTarget == ELeaderBoardTarget.TotalWinCount
                ? Screens.GetPopup<PvPFairFight_LeaderboardRewardPopup>()
                : Screens.GetPopup<PvPFairFight_CharLeaderboardRewardPopup>();
            // The runtime type picks whichever of the two popups was chosen above, and it opens
            // only if it accepts the board.
            if (popup.SetData_BeforePopup(board)) Screens.PopupDirectly(popup.GetType());
        }) { BlocksInput = true }.Send();
    }
}
