/*
 * Updates the player's missions from an event and passes their earlier state on for announcement.
 * A failed event, or one that comes before the missions are loaded, is ignored.
 */
namespace ZarnGame.Client;

/// <summary>Takes over the achievements and missions that have risen outside a battle's conclusion, and announces them.</summary>
public sealed class UpdateMedalAchieveEventHandler : TemplateEventHandler<UpdateMedalAchieveEvent>
{
    protected override void Handle(UpdateMedalAchieveEvent incomeEvent)
    {
        if (!incomeEvent.resultCode.IsGeneralSuccsess() || Player.missionController is not { } missions) return;
        var updated = incomeEvent.updateMissions ?? [];
        // Must be read before the update below replaces these entries. Missions that the player
        // does not hold yet are dropped.
        List<PlayerMissionDBEntity> before = [.. updated.Select(mission => missions.GetMission(mission.Key)).OfType<PlayerMissionDBEntity>()];
        missions.UpdateAchieveMission(updated);
        if (ConnectionController.IsInBattle)
        {
            // A battle only collects the progress; neither the bar nor the quest list is touched.
            PendingBattleGains.Instance.AddMissions(before);
            return;
        }
        TopNotificationBar.Instance.StoreMissionsProgress(before);
        connectionController.UpdateQuestList(EMissionType.NotAssign);
    }
}
