/*
 * Claims the quest chest by its mission key. The next chest is added and the quest list redrawn
 * before the reveal starts, so the list is already current behind it; the player's figures wait
 * until the reveal ends.
 */
namespace ZarnGame.Client;

/// <summary>Opens the quest chest; the answer brings the next one.</summary>
public sealed class CompletePointMissionRequestAndResponseHandler(int missionKey, Action<CompletePointMissionResponse>? callback = null)
    : MissionClaimHandler<CompletePointMissionResponse>(callback)
{
    public override void Send() => Send(new CompletePointMissionRequest(missionKey), new FinishPointMissionWithoutRewardGOP(missionKey));

    protected override void OnSuccess(CompletePointMissionResponse response)
    {
        AddMission(response.newChestMission);
        connectionController.UpdateQuestList(EMissionType.MissionChest);
        Present(response.directRewards, response.chestRewards, () => connectionController.UpdatePlayerStat(response.directRewards));
    }
}
