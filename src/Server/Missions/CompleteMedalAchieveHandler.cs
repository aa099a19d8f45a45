/*
 * Claims an achievement: the operation finishes it without a reward, then MissionDealer pays from
 * the mission it hands back.
 */
namespace ZarnGame.Server;

public sealed class CompleteMedalAchieveHandler : RequestHandler<CompleteMedalAchieveRequest, CompleteMedalAchieveResponse>
{
    protected override GameOPResultCode Handle(CompleteMedalAchieveRequest request, CompleteMedalAchieveResponse response, Account sender)
    {
        response.missionKey = request.missionKey;
        var claim = new FinishMedalAchieveWithoutRewardGOP(request.missionKey);
        // A refused claim leaves before Pay, so the answer carries only the key.
        if (!claim.execute(sender.Data).IsGeneralSuccsess()) return claim.result;
        (response.directRewards, response.chestRewards) = Get<MissionDealer>().Pay(sender, claim.missionData!);
        return claim.result;
    }
}
