namespace ZarnGame.Server;

/// <summary>The next crown mission comes with the next day, or at once if the last day brought none because this one was open.</summary>
public sealed class CompleteCrownMissionHandler : RequestHandler<CompleteCrownMissionRequest, CompleteCrownMissionResponse>
{
    protected override GameOPResultCode Handle(CompleteCrownMissionRequest request, CompleteCrownMissionResponse response, Account sender)
    {
        response.missionKey = request.missionKey;
        var claim = new FinishCrownMissionWithoutRewardGOP(request.missionKey);
        if (!claim.execute(sender.Data).IsGeneralSuccsess()) return claim.result;
        (response.directRewards, response.chestRewards) = Get<MissionDealer>().Pay(sender, claim.missionData!);
        if (claim.missionData!.createTime < sender.Player.missionCheckTime) response.renewMission = Get<MissionDealer>().Deal(sender, EMissionType.CrownChest);
        return claim.result;
    }
}
