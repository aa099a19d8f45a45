using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The rewards of a range of ranks, side by side.</summary>
[NeedsRect]
public class RankRewardsView : Component
{
    /// <summary>Chests are drawn this much larger; 0 leaves them as they are.</summary>
    public float chestScaleFactor = 1.2f;
    [Part] private MissionRewardItem itemPattern = null!;
    [NotCopied] private readonly List<MissionRewardItem> items = [];
    [NotCopied] private LeaderboardRangeExcelEntity? shown;

    /// <param name="range"><c>null</c> shows nothing.</param>
    public void Show(LeaderboardRangeExcelEntity? range)
    {
        // Each reward is a new widget, and a row that is filled again mostly keeps its range.
        if (range == shown) return;
        shown = range;
        items.Fill(itemPattern, range?.GetRewardExcel() ?? [], (item, reward) =>
        {
            var scale = reward.rewardType == RewardType.chest && chestScaleFactor > 0 ? chestScaleFactor : 1;
            item.Transform.LocalScale = new Vector3(scale, scale, 1);
            item.SetData(reward);
        });
    }
}
