using Engine;

namespace ZarnGame.Client;

/// <summary>The rows of the reward popup and of the reward panel's ranking.</summary>
[NeedsRect]
public class KnockoutRewardList : Component
{
    [Part] private KnockoutRewardPopupItem itemPattern = null!;

    [NotCopied] private readonly List<KnockoutRewardPopupItem> items = [];

    public void SetRankReward(string boardId) =>
        items.Fill(itemPattern, RangesOf(boardId).FindAll(static range => range.rewardPool.Count > 0), static (item, range) => item.SetAsRank(range));

    /// <summary>One row for each player who is out or has won, and each range that holds their rank.</summary>
    public void SetPlayerReward(KnockoutForClientData? data)
    {
        var ranges = RangesOf(data?.seasonData?.GetExcel()?.LeaderboardID ?? "");
        var rows = data?.participateTable.Values.Where(static slot => slot is { finalRank: > 0, isSlotEmpty: false }).OrderBy(static slot => slot.finalRank)
            .SelectMany(slot => ranges.Where(range => range.IsInRange(slot.finalRank, int.MaxValue)), static (slot, range) => (slot, range));
        items.Fill(itemPattern, rows?.ToList() ?? [], static (item, row) => item.SetAsPlayer(row.slot, row.range));
    }

    private static List<LeaderboardRangeExcelEntity> RangesOf(string boardId) => [.. LeaderboardRangeExcelManager.Instance.GetExcelList(boardId)?.Values ?? []];
}
