/*
 * Pays out each stored round whose board has finished by the due time: PayRankEvent ranks its
 * players, and those whose rank has a reward get it by mail.
 */
namespace ZarnGame.Server;

/// <summary>Mails the rewards of the payment event's rounds that have ended. They all end at midnight.</summary>
internal sealed class PayRankPayday() : DailyJob(TimeSpan.Zero)
{
    public override void Settle(DateTime due)
    {
        var table = Get<PayRankScoreTable>();
        foreach (var round in table.PeekAll($"ORDER BY key").Where(round => round.Board.finishTime <= due))
        {
            var boardId = round.Board.subLeaderBoardID;
            foreach (var playerKey in round.Scores.Keys.Order(StringComparer.Ordinal))
            {
                var rank = Get<PayRankEvent>().RankOf(round.Board, playerKey);
                if (LeaderBoardRewardManager.Instance.GetReward(boardId, rank, totalPlayers: -1) is { } range)
                    Get<PostOffice>().SendRewards(playerKey, boardId, range.rewardPool, $"{rank}");
            }
            // A stored round counts as unpaid, so one left here would be mailed again at the next
            // run.
            table.Remove(round.Board);
        }
    }
}
