/*
 * Fills the answer with a run's record, its shopping data and the sender's reward record, then
 * adds the run history or, for a GetReward request, goes on to Claim. Claim has
 * GiveUnionActivityReward check the request before TakeUnclaimed closes the record and names the
 * rewards to grant. An empty list means a refusal, after which the closing is done once more.
 */
namespace ZarnGame.Server;

/// <summary>Describes a run of the shopping event, or grants its rank reward.</summary>
public sealed class GetUnionActivityInfoHandler : RequestHandler<GetUnionActivityInfoRequest, GetUnionActivityInfoResponse>
{
    protected override GameOPResultCode Handle(GetUnionActivityInfoRequest request, GetUnionActivityInfoResponse response, Account sender)
    {
        response.type = request.requestType;
        response.currentActivty = Get<UnionActivities>().Current;
        if (Get<ShoppingEvent>().Peek(request.activityKey) is not { } run) return GameOPResultCode.UnionActivityDataNotExist;

        // This is the run's own key even if the request asked for the current run, so the call
        // posted in Claim finds the same run later.
        response.activityKey = run.Key;
        response.targetActivity = run.Record;
        response.shoppingData = run.Shopping;
        response.leaderboardDB = sender.Data.unionActivityLeaderboardRewardData?.GetValueOrDefault(run.Key);
        if (request.requestType == GetUnionActivityInfoType.GetReward) return Claim(run, response, sender);

        response.historyActivtyTable = Get<UnionActivities>().History;
        return GameOPResultCode.Success;
    }

    private GameOPResultCode Claim(ActivityRun run, GetUnionActivityInfoResponse response, Account sender)
    {
        var result = new GiveUnionActivityReward(run.Key).check(Accounts.PlayerDataOf(sender));
        if (!result.IsGeneralSuccsess()) return result;

        var rewards = Get<ShoppingEvent>().TakeUnclaimed(run, sender);
        if (rewards.Count > 0)
        {
            (response.finalReward, response.chests) = Get<Rewards>().Grant(sender, rewards);
            return GameOPResultCode.Success;
        }

        // A refusal is rolled back, but the record has to stay closed, or the lobby would offer it again at every login.
        var playerKey = sender.Key;
        // The posted call fetches the run and the account again by their keys, and drops the
        // returned list because it is empty for this player.
        Server.OnRollback(() => Server.Post(() => Get<ShoppingEvent>().TakeUnclaimed(Get<ShoppingEvent>().Peek(response.activityKey)!, Accounts[playerKey])));
        return GameOPResultCode.UnionActivity_NotInRank;
    }
}
