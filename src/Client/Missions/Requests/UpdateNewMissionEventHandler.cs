/*
 * Adds the daily missions of an event to the player's and redraws the quests. Missions of other
 * types are filtered out, and nothing happens before the player's missions are loaded.
 */
namespace ZarnGame.Client;

/// <summary>Adds daily missions; free gifts in the event replace all that the player holds.</summary>
public sealed class UpdateNewMissionEventHandler : TemplateEventHandler<UpdateNewMissionEvent>
{
    protected override void Handle(UpdateNewMissionEvent incomeEvent)
    {
        if (Player.missionController is not { } missions) return;
        var daily = incomeEvent.missions.FindAll(static mission => mission.mission_type is EMissionType.DailyFree or EMissionType.DailyNormal);
        if (daily.Exists(static mission => mission.mission_type == EMissionType.DailyFree))
        {
            // The keys are copied first, because removing entries while enumerating them could
            // fail.
            foreach (var key in missions.GetMissionsByType(EMissionType.DailyFree).Keys.ToList()) missions.RemoveMission(key);
        }
        missions.AddNewMissions(daily);
        // The last mission decides which type is redrawn; with no daily mission it is NotAssign.
        connectionController.UpdateQuestList(daily.LastOrDefault()?.mission_type ?? EMissionType.NotAssign);
    }
}
