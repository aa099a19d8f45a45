/*
 * Returns the sender's own record of the running event, which is kept in the player data and
 * replaced here when it is out of date.
 */
namespace ZarnGame.Server;

/// <summary>Answers with the running battle event. The player's reward counts start anew with each of its openings.</summary>
public sealed class GetBattleEventDataHandler : RequestHandler<GetBattleEventDataRequest, GetBattleEventDataResponse>
{
    protected override GameOPResultCode Handle(GetBattleEventDataRequest request, GetBattleEventDataResponse response, Account sender)
    {
        var schedule = EventScheduleExcelManager.Instance;
        if (schedule.GetClosingOfRunningEvent(Now) is not { } closing) return GameOPResultCode.CurrentNoBattleEventDataError;
        var opened = schedule.GetLastOpeningTime(closing.eventId, Now);
        // Event and opening time must both match. When the same event opens again its start time
        // differs, so the old record and its counts are dropped.
        if (sender.Data.battleEventData is not { } known || known.eventId != closing.eventId || known.startTime != opened)
        {
            sender.Data.battleEventData = new BattleEventData { eventId = closing.eventId, playerKey = sender.Key, startTime = opened };
            // An event without a reward ID keeps an empty list of reward records.
            if (BattleEventExcelManager.Instance.GetDataByID(closing.eventId) is { rewardId: not "" } row)
                sender.Data.battleEventData.eventRewardRecords.Add(new() { playerKey = sender.Key, rewardId = row.rewardId });
        }
        // Set on each request, so a kept record also follows the schedule.
        sender.Data.battleEventData.endTime = closing.GetNextOperationTime(Now)!.Value;
        response.eventData = sender.Data.battleEventData;
        return GameOPResultCode.Success;
    }
}
