/*
 * Claims a point mission, pays it through MissionDealer and deals the next chest mission in the
 * same answer.
 */
namespace ZarnGame.Server;

public sealed class CompletePointMissionHandler : RequestHandler<CompletePointMissionRequest, CompletePointMissionResponse>
{
    protected override GameOPResultCode Handle(CompletePointMissionRequest request, CompletePointMissionResponse response, Account sender)
    {
        response.missionKey = request.missionKey;
        var claim = new FinishPointMissionWithoutRewardGOP(request.missionKey);
        if (!claim.execute(sender.Data).IsGeneralSuccsess()) return claim.result;
        (response.directRewards, response.chestRewards) = Get<MissionDealer>().Pay(sender, claim.missionData!);
        // Reached only after a successful claim; stays null if the table has no row for the
        // player's levels.
        response.newChestMission = Get<MissionDealer>().Deal(sender, EMissionType.MissionChest);
        return claim.result;
    }
}
