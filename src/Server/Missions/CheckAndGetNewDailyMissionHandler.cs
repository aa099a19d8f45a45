/*
 * Opens the sender's new mission day: the operation sets how many daily missions are due, and
 * MissionDealer deals them. If it fails, nothing is dealt.
 */
namespace ZarnGame.Server;

public sealed class CheckAndGetNewDailyMissionHandler : RequestHandler<CheckAndGetNewDailyMissionRequest, CheckAndGetNewDailyMissionResponse>
{
    protected override GameOPResultCode Handle(CheckAndGetNewDailyMissionRequest request, CheckAndGetNewDailyMissionResponse response, Account sender)
    {
        var newDay = new CheckAndGetNewDailyMissionGOP();
        if (!newDay.execute(sender.Data).IsGeneralSuccsess()) return newDay.result;
        Get<MissionDealer>().DealDay(sender, newDay.updateNormalMissionCount);
        // Filled in after the deal, so that the answer includes the new missions.
        response.newMissionController = sender.Data.missionController;
        response.checkMissionDate = sender.Player.missionCheckTime;
        return newDay.result;
    }
}
