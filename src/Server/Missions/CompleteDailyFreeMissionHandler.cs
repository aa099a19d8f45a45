/*
 * Claims a free gift in two steps, finishing the mission and then paying it through MissionDealer.
 */
namespace ZarnGame.Server;

public sealed class CompleteDailyFreeMissionHandler : RequestHandler<CompleteDailyFreeMissionRequest, CompleteDailyFreeMissionResponse>
{
    protected override GameOPResultCode Handle(CompleteDailyFreeMissionRequest request, CompleteDailyFreeMissionResponse response, Account sender)
    {
        response.missionKey = request.missionKey;
        // This operation grants nothing itself; on success it supplies the missionData that Pay
        // works from.
        var claim = new FinishDailyFreeWithoutRewardGOP(request.missionKey);
        if (!claim.execute(sender.Data).IsGeneralSuccsess()) return claim.result;
        (response.directRewards, response.chestRewards) = Get<MissionDealer>().Pay(sender, claim.missionData!);
        return claim.result;
    }
}
