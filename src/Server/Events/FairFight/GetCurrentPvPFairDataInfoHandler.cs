/*
 * Serves two needs by request type. A reward request goes to Claim, which pays from a board record
 * that FairFightBoard.SettleNext must have created before. Other requests refresh the account's
 * copy of the current occurrence and settle at most one due board record per call.
 */
namespace ZarnGame.Server;

/// <summary>Tells the current occurrence, or pays the reward of a board.</summary>
public sealed class GetCurrentPvPFairDataInfoHandler : ConnectionRequestHandler<GetCurrentPvPFairDataInfoRequest, GetCurrentPvPFairDataInfoResponse>
{
    protected override GameOPResultCode? Handle(GetCurrentPvPFairDataInfoRequest request, Reply<GetCurrentPvPFairDataInfoResponse> reply)
    {
        var (response, sender) = (reply.Response, reply.Sender);
        response.requestType = request.requestType;
        response.leaderboardTarget = request.leaderboardTarget;
        if (request.requestType == GetPvPFairDataRequestType.GiveFairFightReward)
        {
            // A claim that brings nothing is used up as well, so its refusal must not undo the transaction.
            reply.Send(Claim(request, response, sender));
            // Null is returned because the reply has already been sent above.
            return null;
        }

        response.currentMain = Get<FairFightEvents>().Refresh(sender);
        // For a player who was online when the battles ended.
        response.leaderboardDB = Get<FairFightBoard>().SettleNext(sender);
        return GameOPResultCode.Success;
    }

    private GameOPResultCode Claim(GetCurrentPvPFairDataInfoRequest request, GetCurrentPvPFairDataInfoResponse response, Account sender)
    {
        if (Get<FairFightEvents>().Peek(request.fairFightMainKey) is not { } occurrence) return GameOPResultCode.PvpFairFight_EventNotExist;
        // The ranks can still change until the battles end, so a claim at exactly finishBattleTime
        // is still refused.
        if (Now <= occurrence.finishBattleTime) return GameOPResultCode.PvPFairFightLeaderboard_EventNotFinished;

        var record = response.leaderboardDB = sender.Data.playerPvPFairFightleaderboardData.GetValueOrDefault(occurrence.key)
            ?.Find(held => held.leaderboardTarget == request.leaderboardTarget);
        if (record == null) return GameOPResultCode.PvPFairFightLeaderboard_NoPlayerRecord;
        if (record.hasCheckedToGetReward) return GameOPResultCode.SingleBattle_SocialReward_Duplicate;

        // The rank is brought up to date before the reward is chosen by it. The record is then
        // marked before the lookup, so a rank outside the reward ranges uses up the claim and a
        // second one is answered as a duplicate.
        Get<FairFightBoard>().Update(record);
        record.hasCheckedToGetReward = true;
        record.isActivityAbleToGetReward = false;
        if (LeaderBoardRewardManager.Instance.GetReward(occurrence.GetLeaderboardExcel(record.leaderboardTarget)?.ID, record.rank, -1) is not { } range)
            return GameOPResultCode.UnionActivity_NotInRank;

        (response.finalReward, response.chests) = Get<Rewards>().Grant(sender, range.rewardPool);
        // Only the total board counts towards the medal; the hero board pays its reward alone.
        if (record.leaderboardTarget == ELeaderBoardTarget.TotalWinCount) Get<MissionProgress>().Achieve(sender, EMedalRuleType.PVPFairFight, record.rank);
        return GameOPResultCode.Success;
    }
}
