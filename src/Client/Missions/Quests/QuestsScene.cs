/*
 * Walks the quest popup through its states: a daily mission, the gifts, the chest's info, all
 * gifts taken, the chest's details and the swap question. The steps change the same player's
 * missions and build on each other, so their order matters. Both lists are copied once at the
 * start, so daily[1] keeps its meaning after daily[0] is removed.
 */
namespace ZarnGame.Client;

/// <summary>The quest popup of a veteran.</summary>
public sealed class QuestsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var player = Player;
        var quests = Manager.PopupDirectly<MainQuestPanel>()!;
        var (daily, gifts) = (MissionsOf(EMissionType.DailyNormal), MissionsOf(EMissionType.DailyFree));
        Step("done", () => quests.OnClick_ShowRightPanel(EMissionType.DailyNormal, daily[0]));
        Step("gift taken", () =>
        {
            player.missionController!.RemoveMission(daily[0].Key);
            quests.UpDateQuest(EMissionType.DailyFree, null);
            ConnectionController.Instance.SendCompleteDailyFreeMissionRequest(gifts[0].Key);
        });
        // Needs a chest that isn't full yet, or the click would send a request instead of opening
        // ChestInfoPanel.
        Step("chest info", () => quests.missionChestButton!.OnClick());
        Step("all taken", () =>
        {
            Manager.ClosePopupDirectly<ChestInfoPanel>();
            gifts.ForEach(static gift => gift.isFinish = true);
            player.playerDBEntity!.MissionPoint = 999;
            // MissionChest lifts useDelayRefresh, so the chest's bar is refreshed at once, and
            // then the gifts are shown.
            quests.UpDateQuest(EMissionType.MissionChest, null);
        });
        Step("chest", () => quests.OnClick_ShowRightPanel(EMissionType.MissionChest, null));
        Step("swap", () =>
        {
            quests.OnClick_ShowRightPanel(EMissionType.DailyNormal, daily[1]);
            Manager.PopupDirectly<RenewNormalMissionPanel>()!.SetData(daily[1], isUsingDiamond: true);
        });

        List<PlayerMissionDBEntity> MissionsOf(EMissionType type) => [.. player.missionController!.GetMissionsByType(type).Values];
    }
}
