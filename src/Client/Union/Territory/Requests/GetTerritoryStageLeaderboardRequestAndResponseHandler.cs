/*
 * Sends one kind of request that either reads reward states or claims rewards, and IsClaim makes
 * the difference. A claim blocks input, shows a message on failure and passes the final reward and
 * the chests to Receive. A query does none of these here, so its failure stays silent.
 */
namespace ZarnGame.Client;

/// <summary>Fetches the player's reward states, or claims a stage's rewards. They are applied here, whichever screen is open by then.</summary>
public sealed class GetTerritoryStageLeaderboardRequestAndResponseHandler(
    GetTerritoryStageLeaderboardType requestType, int activityKey, string? playerKey, int stageKey, GetTerritoryStageRewardType rewardType,
    Action<GetTerritoryStageLeaderboardResponse>? callback = null)
    : CardRewardClaimHandler<GetTerritoryStageLeaderboardResponse>(callback)
{
    public override bool BlocksInput => IsClaim;

    private bool IsClaim => requestType == GetTerritoryStageLeaderboardType.GetReward;

    public override void Send() => Send(new GetTerritoryStageLeaderboardRequest(playerKey, activityKey, stageKey, requestType, rewardType));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (IsClaim) Screens.ShowErrorMessage(errorCode, ActivityViews.MessageTime);
    }

    protected override void OnSuccess(GetTerritoryStageLeaderboardResponse response)
    {
        if (IsClaim) Receive(response.finalReward, response.chests);
    }
}
