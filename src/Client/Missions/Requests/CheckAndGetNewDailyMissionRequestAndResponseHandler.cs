/*
 * Asks for the new day's missions and, on success, puts the controller from the answer in place of
 * the player's whole mission controller, so references taken to the old one go stale.
 */
namespace ZarnGame.Client;

/// <summary>Fetches a new day's missions. It sends nothing until the day has turned.</summary>
public sealed class CheckAndGetNewDailyMissionRequestAndResponseHandler(Action<CheckAndGetNewDailyMissionResponse>? callback = null)
    : TemplateRequestAndResponseHandler<CheckAndGetNewDailyMissionResponse>(callback)
{
    private readonly CheckAndGetNewDailyMissionGOP newDay = new();

    public override void Send() => Send(new CheckAndGetNewDailyMissionRequest(), newDay);

    protected override void Handle(CheckAndGetNewDailyMissionResponse response)
    {
        // Must precede the base call, so that whatever it does with the operation already finds
        // the answer's date in it.
        newDay.DoneAt = response.checkMissionDate;
        base.Handle(response);
    }

    protected override void OnSuccess(CheckAndGetNewDailyMissionResponse response)
    {
        Player.missionController = response.newMissionController;
        connectionController.UpdateQuestList(EMissionType.NotAssign);
    }
}
