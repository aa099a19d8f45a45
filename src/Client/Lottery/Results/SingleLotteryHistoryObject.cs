/*
 * Shows one past round as a row of the history, with its key, pool, winner count and drawn
 * numbers.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class SingleLotteryHistoryObject : Component
{
    [Part] public Text txt_DrawIndex = null!;
    [Part] public Text txt_TotalAmount = null!;
    [Part] public Text txt_WinnerCount = null!;
    [Part] private LotteryTicketTemplate allNumbers = null!;

    public void SetData(LotteryMainDBEntity lottery, int winnerCount)
    {
        txt_DrawIndex.Content = $"{lottery.key}";
        txt_TotalAmount.Content = $"{lottery.TotalPoolAmount}";
        txt_WinnerCount.Content = $"{winnerCount}";
        allNumbers.SetNumbers(lottery.drawNumberList);
        // With 0 winners the numbers are set but not marked.
        if (winnerCount > 0) allNumbers.Mark(lottery.drawNumberList);
    }
}
