/*
 * Prepares an account for which the crown tip is due, opens the lobby, and offers one step that
 * pushes an achievement into the notification bar.
 */
namespace ZarnGame.Client;

/// <summary>The tip that explains the crown chest, and the notice of an achievement.</summary>
public sealed class FirstCrownScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var player = Player;
        // Chests and flags are reset before the lobby opens, so that it already starts from this
        // state.
        player.playerChest!.Clear();
        player.ClearFlag(PlayerData.SkipFirstVisits);
        player.ClearFlag(ApplyBattleConclusionGOP.CrownExplainedFlag);
        Manager.ShowPanel<MainPanel>();
        var reached = player.missionController!.GetMissionsIDByType(EMissionType.MedalAchieve)["Arena3"];
        Step("notice", () =>
        {
            TopNotificationBar.Instance.medalAchieveBar.waitTime = 20;
            TopNotificationBar.Instance.StoreMissionsProgress([new(reached) { progress = 0 }]);
        });
    }
}
