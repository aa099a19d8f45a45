/*
 * Checks how the top notification bar turns mission progress into notices. A headless client gets
 * two made-up mission rows and five player missions, and the bar compares these with a snapshot
 * that has zero progress. The queue is checked first; then the host runs on while the bar shows
 * one notice after the other.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using ProtoBuf;

namespace ZarnGame;

public sealed class MissionNoticeTests
{
    [Fact]
    public void OnlyVisibleProgressIsQueuedAndAWaitingNoticeTakesTheLatestValue()
    {
        // The run is expected to report errors, so they are gathered instead of failing the host,
        // and examined at the end.
        using var host = new HeadlessHost { FailsOnErrors = false };
        GameWorld.Enter();
        InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        UseMissions(
            new() { id = "Open", isEnable = true, baseRequireProgress = 5 },
            new() { id = "Secret", isEnable = true, baseRequireProgress = 5, IsHideAchieve = true });
        var player = ClientDataController.Instance.fromServerData.playerData;
        player.playerDBEntity!.TotalPlayCount = 10;
        PlayerMissionDBEntity[] missions =
            [Mission(1, "Open", 2), Mission(2, "Open", 0), Mission(3, "Secret", 4), Mission(4, "Secret", 5), Mission(5, "Unknown", 1)];
        foreach (var mission in missions) player.missionController!.AddNewMission(mission);
        // These are copies, so setting progress to 0 leaves the player's own missions as they are.
        var before = missions.Select(static mission => new PlayerMissionDBEntity(mission) { progress = 0 }).ToList();
        var bar = TopNotificationBar.Instance;

        bar.StoreMissionsProgress(before);
        missions[0].progress = 3;
        bar.StoreMissionsProgress(before);

        // Mission 1 moved from 2 to 3 while waiting and keeps its single place. Mission 2 has not
        // moved, the hidden mission 3 is at 4 of 5, and mission 5 has no row. The hidden mission 4
        // counts because 5 of 5 is complete.
        Assert.Equal([(1, 3), (4, 5)], bar.noticeQueue.Select(static notice => (notice.mission!.Key, notice.missionAfterProgress)));
        host.WaitUntil(() => bar.missionProgressBar.progressBar.pieceText!.Content == "3/5", "the mission's bar has filled");
        host.WaitUntil(() => bar.medalAchieveBar.Object.ActiveInHierarchy, "the achievement follows");
        host.WaitUntil(() => !bar.isShowing, "both are over");
        // The made-up missions have no names.
        Assert.All(host.TakeErrors(), static error => Assert.Contains("Mission", error));
    }

    private static PlayerMissionDBEntity Mission(int key, string id, int progress) =>
        new() { Key = key, mission_id = id, progress = progress, mission_type = id == "Secret" ? EMissionType.MedalAchieve : EMissionType.DailyNormal };

    private static void UseMissions(params MissionExcelEntity[] rows) => GameContext.Current.Tables = GameContext.Current.Tables.With(rows);
}
