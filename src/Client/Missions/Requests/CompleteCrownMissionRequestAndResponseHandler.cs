/*
 * Claims a crown mission by its key. On success the follow-up mission joins the player's missions
 * first, then the rewards are presented, and the player's figures refresh only once everything has
 * been shown.
 */
namespace ZarnGame.Client;

public sealed class CompleteCrownMissionRequestAndResponseHandler(int missionKey, Action<CompleteCrownMissionResponse>? callback = null)
    : MissionClaimHandler<CompleteCrownMissionResponse>(callback)
{
    public override void Send() => Send(new CompleteCrownMissionRequest(missionKey), new FinishCrownMissionWithoutRewardGOP(missionKey));

    protected override void OnSuccess(CompleteCrownMissionResponse response)
    {
        AddMission(response.renewMission);
        Present(response.directRewards, response.chestRewards, () => connectionController.UpdatePlayerStat(response.directRewards));
    }
}
