/*
 * Shows a row of reward items, with the ranks they belong to where the optional text and badge are
 * set. The SetRow overloads turn a rank, a list of reward ids or a range into reward entities, and
 * all end in SetRewards. The list overload leaves rank text and badge untouched.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of rewards: those of a range of ranks, or any list.</summary>
[NeedsRect]
public class TerritoryLeaderboardRewardRowUI : Component
{
    /// <summary>A range that ends here or later has no end.</summary>
    private const int OpenEnd = 999;

    [Part] public MissionRewardItem rewardPattern = null!;

    public Text? rankText;
    public Image? rankBadge;
    public Animator? animator;
    public float chestScaleFactor = 1.2f;

    [NotCopied] private readonly List<MissionRewardItem> items = [];

    /// <summary>
    /// OfType drops the ids whose lookup gives null, so the result can be shorter than the pool.
    /// </summary>
    public static List<RewardContentExcelEntity> GetRewardEntities(IEnumerable<string> rewardPool) =>
        [.. rewardPool.Select(RewardContentExcelManager.Instance.GetDataByID).OfType<RewardContentExcelEntity>()];

    /// <summary>
    /// The open end is tested first: 11 to 999 gives "11~", 1 to 1 gives "1", and 4 to 10 gives
    /// "4~10".
    /// </summary>
    public static string RangeText(float fromValue, float toValue) =>
        toValue >= OpenEnd ? $"{fromValue}~" : fromValue == toValue ? $"{fromValue}" : $"{fromValue}~{toValue}";

    public void SetRow(int rank, string leaderboardID) => SetRow(ActivityViews.RangeOf(leaderboardID, rank));

    public void SetRow(IEnumerable<string> rewardPool) => SetRewards(GetRewardEntities(rewardPool));

    public void SetRow(LeaderboardRangeExcelEntity? range)
    {
        // No range means no rewards, and the text becomes "-".
        SetRewards(range?.GetRewardExcel() ?? []);
        if (rankText != null) rankText.Content = range is null ? "-" : RangeText(range.fromValue, range.toValue);
        if (rankBadge != null) rankBadge.Sprite = BoardStyles.RankIconOf(range);
    }

    public void SetRewards(List<RewardContentExcelEntity> rewards) => items.Fill(rewardPattern, rewards, (item, reward) =>
    {
        // The plain scale of 1 is set too, so an item that showed a chest before does not stay
        // enlarged.
        item.Transform.LocalScale = new(reward.rewardType == RewardType.chest ? chestScaleFactor : 1);
        item.SetData(reward);
    });

    public void ActivateAnimator(bool activate)
    {
        if (animator != null) animator.Enabled = activate;
    }
}
