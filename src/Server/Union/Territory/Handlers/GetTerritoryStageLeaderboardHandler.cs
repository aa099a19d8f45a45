/*
 * Both request types get the sender's reward records for the current war. A GetReward request goes
 * on to claim: the stage's record must exist and the opening time must be over, then
 * TerritoryWar.Take yields the rewards and Rewards.Grant hands them out.
 */
namespace ZarnGame.Server;

/// <summary>The sender's reward records in the current war, or the claim of one stage's rewards. They needn't be in the union any more.</summary>
public sealed class GetTerritoryStageLeaderboardHandler : RequestHandler<GetTerritoryStageLeaderboardRequest, GetTerritoryStageLeaderboardResponse>
{
    protected override Preparation? Missing(GetTerritoryStageLeaderboardRequest request, Account sender) =>
        Get<ComputerUnions>().Missing() ?? Get<ComputerFighters>().Missing(Get<TerritoryWar>().Peek(request.activityKey));

    protected override GameOPResultCode Handle(GetTerritoryStageLeaderboardRequest request, GetTerritoryStageLeaderboardResponse response, Account sender)
    {
        response.responseType = request.requestType;
        response.rewardType = request.rewardType;
        var war = Get<TerritoryWar>();
        // An earlier war gets the same code as an unknown key.
        if (war.Peek(request.activityKey) is not { } run || run.Key != war.Current!.Key) return GameOPResultCode.UnionActivityDataNotExist;

        var standings = war.StandingsOf(run);
        response.rewardDBEntities = war.RewardsOf(run, sender, standings);
        if (request.requestType != GetTerritoryStageLeaderboardType.GetReward) return GameOPResultCode.Success;

        // Tested before the time, so a player without a record on the stage is told so even while
        // the war is open.
        if (!response.rewardDBEntities.TryGetValue(request.stageKey, out var record)) return GameOPResultCode.UnionActivityPlayerHasNoLeaderboardRecord;
        // A claim exactly at the end of the opening time already passes.
        if (Now < run.Record.EndOfOpeningTime) return GameOPResultCode.UnionActivity_NotLegalTimeToGetReward;

        var rewards = war.Take(sender, record, request.rewardType, standings);
        if (rewards.Count == 0)
        {
            // An empty list doesn't say why nothing was due, so the record's flags choose the
            // code. Either flag is enough, whichever reward type was asked for.
            return record.hasGotBasicReward || record.hasGotRankReward
                ? GameOPResultCode.UnionActivity_HasAlreadyCheckedToGetReward
                : GameOPResultCode.UnionActivity_NotInRank;
        }

        (response.finalReward, response.chests) = Get<Rewards>().Grant(sender, rewards);
        return GameOPResultCode.Success;
    }
}
