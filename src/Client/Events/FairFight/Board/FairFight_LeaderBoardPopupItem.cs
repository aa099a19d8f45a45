/*
 * Adds one board's rank and rewards to the shared row, after the base has stored the data whose
 * score ShowRank reads.
 */
namespace ZarnGame.Client;

public class FairFight_LeaderBoardPopupItem : EventBoardRow
{
    public void SetData(LeaderBoard_ToClient_SingleData row, PvPFairFightEventMainDBEntity occurrence, ELeaderBoardTarget board)
    {
        SetData(row);
        rewards.Show(ShowRank(occurrence.GetLeaderboardExcel(board)?.ID, row.globalRank));
    }
}
