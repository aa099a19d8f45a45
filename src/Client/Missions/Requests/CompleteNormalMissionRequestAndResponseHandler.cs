/*
 * Claims a daily mission by its key. Its replacement joins the player's missions before the
 * rewards are shown, because the quest list receives that same mission when the presentation ends.
 */
namespace ZarnGame.Client;

public sealed class CompleteNormalMissionRequestAndResponseHandler(int missionKey, Action<CompleteNormalMissionResponse>? callback = null)
    : MissionClaimHandler<CompleteNormalMissionResponse>(callback)
{
    public override void Send() => Send(new CompleteNormalMissionRequest(missionKey), new FinishNormalMissionWithoutRewardGOP(missionKey));

    protected override void OnSuccess(CompleteNormalMissionResponse response)
    {
        AddMission(response.renewMission);
        PresentInQuests(response.directRewards, response.chestRewards, EMissionType.DailyNormal, response.renewMission);
    }
}
