/*
 * Tells the client the current run of an event and, if there is one, the latest closed run whose
 * rank reward the account hasn't taken, with its rank and score there. Refresh also stores a copy
 * of the current run on the account.
 */
namespace ZarnGame.Server;

public sealed class GetSingleBattleInfoHandler : RequestHandler<GetSingleBattleInfoRequest, GetSingleBattleInfoResponse>
{
    protected override GameOPResultCode Handle(GetSingleBattleInfoRequest request, GetSingleBattleInfoResponse response, Account sender)
    {
        var runs = Get<SingleBattleRuns>();
        response.mainId = request.mainId;
        // This rank stays in the answer when no run waits for its reward.
        response.rank = GameDefinitions.Instance.LEADERBOARD_NOT_IN_DATA_RANK;
        if ((response.SingleBattle_Current = runs.Refresh(sender, request.mainId)) == null) return GameOPResultCode.StartSingleMode_NoCorrespondingEvent;

        // Claimed scores have no unclaimed_by value and don't match. The highest run key comes
        // first: if run 7 is still open and runs 6 and 5 of this event are closed, 6 is chosen.
        response.SingleBattle_WithReward = Get<SingleBattleScores>().PeekAll($"WHERE unclaimed_by = {sender.Key} ORDER BY run DESC")
            .Select(score => runs.Peek(score.Fight.mainKey)!)
            .FirstOrDefault(run => run.singleBattleId == request.mainId && Now > run.EndOfCloseTime);
        if (response.SingleBattle_WithReward is not { } finished) return GameOPResultCode.Success;

        var own = Get<SingleBattleBoard>().BoardOf(finished).GetContentAndFillRank(sender.Key)!;
        response.rank = own.rank;
        response.score = own.score;
        response.newLeaderBoardData = sender.Data.singleBattleLeaderboardData[finished.singleBattleId] = new()
        {
            mainId = finished.singleBattleId, playerKey = sender.Key, refreshTime = Now, currentSequence = finished.sequnceValue,
        };
        return GameOPResultCode.Success;
    }
}
