using Engine;

namespace ZarnGame.Client;

/// <summary>A stage's goal, and what reaching it brings.</summary>
public class BasicRewardUI : TerritoryLeaderboardRewardRowUI
{
    [Part] public Image iconImage = null!;
    [Part] public Text nameText = null!;
    [Part] public Text scoreText = null!;

    /// <param name="minRewardPoint">Below 1 for the table's value.</param>
    public void SetData(TerritoryStageExcelEntity stage, int minRewardPoint = -1)
    {
        iconImage.Sprite = StaticDataGetter.LoadTerritoryStageIcon(stage.iconName, loadSmallIcon: true);
        nameText.Content = stage.GetLocalizationStageName();
        scoreText.Content = $"{(minRewardPoint >= 1 ? minRewardPoint : stage.minRewardPoint)}";
        SetRow(stage.rewardPool);
    }
}
