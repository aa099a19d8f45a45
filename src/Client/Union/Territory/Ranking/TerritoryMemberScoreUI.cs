/*
 * Shows one stage's small icon beside a score; TerritoryUnionRankItemUI fills one such cell per
 * stage, with 0 where the member has no record.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A member's points on one stage.</summary>
[NeedsRect]
public class TerritoryMemberScoreUI : Component
{
    [Part] public Image territoryIconImage = null!;
    [Part] public Text scoreText = null!;

    public void SetData(TerritoryStageExcelEntity stage, long score)
    {
        territoryIconImage.Sprite = StaticDataGetter.LoadTerritoryStageIcon(stage.iconName, loadSmallIcon: true);
        scoreText.Content = $"{score}";
    }
}
