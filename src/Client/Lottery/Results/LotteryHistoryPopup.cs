/*
 * Fills a list with one row for each past round.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The past rounds with their numbers, pool and winners.</summary>
public class LotteryHistoryPopup : UIPopupBase
{
    [Part] private SingleLotteryHistoryObject rowTemplate = null!;

    [NotCopied] private readonly List<SingleLotteryHistoryObject> allItems = [];

    /// <summary>
    /// Rounds and counts are matched by index, and a missing count reads as 0: three rounds with
    /// counts [1, 0] show 1, 0 and 0.
    /// </summary>
    public void SetData(List<LotteryMainDBEntity> rounds, List<int> winnerCounts) =>
        allItems.Fill(rowTemplate, [.. rounds.Index()], (row, entry) => row.SetData(entry.Item, winnerCounts.ElementAtOrDefault(entry.Index)));

    public void OnClick_Close() => Screens.ClosePopupDirectly<LotteryHistoryPopup>();
}
