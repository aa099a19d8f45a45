/*
 * Lists the player's MedalAchieve missions in reusable entries. AchievementPopup calls RefreshData
 * whenever it opens this page, and each entry gets the popup so that a claim can redraw it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The achievements that can be collected, then those under way.</summary>
public class AchievementListSubPanel : AchievementSubPanel
{
    [Part] public SingleAchievementObject template = null!;
    [Part] public RectTransform grid = null!;
    [NotCopied] public readonly List<SingleAchievementObject> allItems = [];

    public override void RefreshData()
    {
        var player = Player;
        // A finished unique achievement drops out, and a hidden one appears only once its progress
        // is enough, say 10 of 10.
        var listed = (player.missionController?.GetMissionsByType(EMissionType.MedalAchieve) ?? []).Values
            .Where(mission => mission.excelEntity is { } row
                && !(row.IsUniqueAchieve && mission.isFinish)
                && player.HasAlreadyFinishedTheseMission(row.ShowWhenPassMission)
                && (IsReady(mission) || !row.IsHideAchieve))
            .OrderByDescending(IsReady);
        var popup = GetComponentInParent<AchievementPopup>()!;
        allItems.Fill(template, [.. listed], (item, mission) => item.SetData(mission, popup));
        grid.AnchoredPosition = grid.AnchoredPosition with { Y = 0 };
    }

    /// <summary>
    /// Needs an excelEntity; the filter tests for it before this is called.
    /// </summary>
    private static bool IsReady(PlayerMissionDBEntity mission) => mission.progress >= mission.excelEntity!.baseRequireProgress;
}
