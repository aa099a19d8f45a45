namespace ZarnGame.Server;

/// <summary>The next crown mission comes with the next day.</summary>
public sealed class CompleteCrownMissionHandler : RequestHandler<CompleteCrownMissionRequest, CompleteCrownMissionResponse>
{
    protected override GameOPResultCode Handle(CompleteCrownMissionRequest request, CompleteCrownMissionResponse response, Account sender)
    {
        response.missionKey = request.missionKey;
        var claim = new FinishCrownMissionWithoutRewardGOP(request.missionKey);
        if (!claim.execute(sender.Data).IsGeneralSuccsess()) return claim.result;
        (response.directRewards, response.chestRewards) = Get<MissionDealer>().Pay(sender, claim.missionData!);
        return claim.result;
    }
}
