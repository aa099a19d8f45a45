/*
 * Replaces one daily mission, with or without diamonds; the request and its operation carry the
 * same choice. The new mission is added before the list is told of it. The popup closes only on
 * success, so a refusal leaves it open.
 */
namespace ZarnGame.Client;

/// <summary>Swaps a daily mission for another.</summary>
public sealed class RenewNormalMissionRequestAndResponseHandler(int missionKey, bool isUsingDiamond, Action<RenewNormalMissionResponse>? callback = null)
    : MissionClaimHandler<RenewNormalMissionResponse>(callback)
{
    public override void Send() => Send(new RenewNormalMissionRequest(missionKey, isUsingDiamond), new RenewNormalMissionGOP(missionKey, isUsingDiamond));

    protected override void OnSuccess(RenewNormalMissionResponse response)
    {
        AddMission(response.newMission);
        connectionController.UpdateQuestList(EMissionType.DailyNormal, response.newMission);
        connectionController.UpdatePlayerStat();
        Screens.ClosePopupDirectly<RenewNormalMissionPanel>();
    }
}
