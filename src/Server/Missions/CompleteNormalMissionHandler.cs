/*
 * Claims a normal mission by finishing it first and paying second, so the reward depends on the
 * operation's success; a failed claim returns its own code and pays nothing.
 */
namespace ZarnGame.Server;

public sealed class CompleteNormalMissionHandler : RequestHandler<CompleteNormalMissionRequest, CompleteNormalMissionResponse>
{
    protected override GameOPResultCode Handle(CompleteNormalMissionRequest request, CompleteNormalMissionResponse response, Account sender)
    {
        response.missionKey = request.missionKey;
        var claim = new FinishNormalMissionWithoutRewardGOP(request.missionKey);
        if (!claim.execute(sender.Data).IsGeneralSuccsess()) return claim.result;
        (response.directRewards, response.chestRewards) = Get<MissionDealer>().Pay(sender, claim.missionData!);
        return claim.result;
    }
}
