/*
 * Swaps a mission of the sender for a new daily one: the renewal operation must succeed before
 * MissionDealer deals the replacement.
 */
namespace ZarnGame.Server;

public sealed class RenewNormalMissionHandler : RequestHandler<RenewNormalMissionRequest, RenewNormalMissionResponse>
{
    protected override GameOPResultCode Handle(RenewNormalMissionRequest request, RenewNormalMissionResponse response, Account sender)
    {
        // Looked up before the renewal runs, which can change the player's missions, so that the
        // dealer still learns which one is replaced.
        var old = sender.Data.missionController!.GetMission(request.missionKey);
        var renewal = new RenewNormalMissionGOP(request.missionKey, request.isUsingDiamond);
        if (!renewal.execute(sender.Data).IsGeneralSuccsess()) return renewal.result;
        response.oldMissionKey = request.missionKey;
        response.newRemainTime = sender.Player.RemainRefreshDailyMissionTime;
        response.newMission = Get<MissionDealer>().DealDaily(sender, replaced: old);
        return response.newMission == null ? GameOPResultCode.MissionDataError : renewal.result;
    }
}
