namespace ZarnGame;

/// <summary>A sub board of the payment event.</summary>
public class PayRank_LeaderBoardContainer(int maxCount) : LeaderBoardContainerBase<PayRank_LeaderBoardItem, string, long>(maxCount)
{
    /// <summary>Whether a payment made now counts for the sub board.</summary>
    public static bool CheckNeedToAdd(PayRankLeaderBoardSubDBEntity subBoard)
    {
        var now = TimeControl.GetNowTime();
        return subBoard.startTime <= now && now < subBoard.finishTime;
    }
}
