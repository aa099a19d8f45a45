/*
 * Shows the own union's points, rank and progress on one stage. SetData hands the controller and
 * key to territoryObject first, since everything else is read back from it. A click needs that
 * controller, and has the union records fetched before the popup opens if none are stored.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The own union's way to the goal of one stage. A click opens the stage's board.</summary>
[NeedsRect]
public class TerritoryTopScoreItemUI : Component
{
    [Part] public Image territoryImage = null!;
    [Part] public RankItemUI rankBadge = null!;
    [Part] public PercentageBar bar = null!;
    [Part] public SceneObject passImage = null!;
    [Part] public TerritoryObject territoryObject = null!;

    public bool HasPassed => territoryObject.CurrentPoint >= territoryObject.MinRewardPoint;

    public void SetData(TerritoryController controller, int stageKey)
    {
        territoryObject.SetData(controller, stageKey);
        if (territoryObject.StageExcelEntity is not { } stage) return;

        var score = territoryObject.CurrentPoint;
        territoryImage.Sprite = StaticDataGetter.LoadTerritoryStageIcon(stage.iconName, loadSmallIcon: true);
        rankBadge.SetData(stage.leaderboardId, score < 1 ? 0 : territoryObject.UnionRank);
        passImage.Active = HasPassed;
        // The score is fixed here, while the goal is read at each call: 120 of 500 gives
        // "120/500", 500 of 500 just "500".
        bar.SetTextDelegate(() => HasPassed ? $"{score}" : $"{score}/{territoryObject.MinRewardPoint}");
        bar.SetPercentage(territoryObject.Percentage);
    }

    public void OnClick_Popup()
    {
        if (territoryObject.Controller is not { } controller) return;
        if (controller.allUnionStageRecords is null) controller.RequestUnionRecord(ShowPanel);
        else ShowPanel();
    }

    private void ShowPanel()
    {
        // The answer may come after this row was destroyed or hidden; no popup opens then.
        if (this != null && Object.ActiveInHierarchy) territoryObject.ShowPopup<TerritoryStageLeaderboardPopup>();
    }
}
