using Engine;

namespace ZarnGame.Client;

/// <summary>A range of ranks with what it earns, for a board's info popup.</summary>
[NeedsRect]
public class RewardInfoRowUI : Component
{
    /// <summary>A range that ends above this rank is shown as open.</summary>
    private const int HighestShownRank = 999;

    [Part] private Image rank1 = null!;
    [Part] private Text rank1Text = null!;
    [Part] private SceneObject link = null!;
    [Part] private Image rank2 = null!;
    [Part] private Text rank2Text = null!;
    [Part] private RankRewardsView rewards = null!;

    public void Set(LeaderboardRangeExcelEntity? range)
    {
        if (range is null) return;
        rewards.Show(range);
        rank1.Sprite = rank2.Sprite = BoardStyles.RankIconOf(range);
        rank1Text.Content = $"{range.fromValue}";
        rank2Text.Content = $"{range.toValue}";
        link.Active = rank2.Object.Active = range.fromValue != range.toValue;
        rank2.Enabled = rank2Text.Object.Active = range.toValue <= HighestShownRank;
    }
}
