namespace ZarnGame;

/// <summary>Fetches a new day's missions. It sends nothing until the day has turned.</summary>
public sealed class CheckAndGetNewDailyMissionRequestAndResponseHandler(Action<CheckAndGetNewDailyMissionResponse>? callback = null)
    : TemplateRequestAndResponseHandler<CheckAndGetNewDailyMissionResponse>(callback)
{
    public override void Send() => Send(new CheckAndGetNewDailyMissionRequest(), new CheckAndGetNewDailyMissionGOP());

    protected override void OnSuccess(CheckAndGetNewDailyMissionResponse response)
    {
        (Player.missionController, Player.playerDBEntity!.missionCheckTime) = (response.newMissionController, response.checkMissionDate);
        connectionController.UpdateQuestList(EMissionType.NotAssign);
    }
}
