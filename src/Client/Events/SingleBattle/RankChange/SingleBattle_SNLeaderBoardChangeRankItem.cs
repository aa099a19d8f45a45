/*
 * Shows a friend's row with a rank that is given apart from its data, so the old rank can stand
 * until the move ends.
 */
namespace ZarnGame.Client;

public class SingleBattle_SNLeaderBoardChangeRankItem : EventBoardRow
{
    /// <param name="rank">The rank before the move.</param>
    public void SetData(int rank, LeaderBoard_ToClient_SingleData row, bool isMe)
    {
        SetData(row);
        SetIsMe(isMe);
        SetRankBackground(rank);
    }

    public void SetRankBackground(int rank) => ShowRank(GameDefinitions.Instance.SINGLE_BATTLE_V1_ID, rank);
}
