using Engine;

namespace ZarnGame;

[NeedsRect]
public class SingleLotteryHistoryObject : Component
{
    [Part] public Text txt_DrawIndex = null!;
    [Part] public Text txt_TotalAmount = null!;
    [Part] public Text txt_WinnerCount = null!;
    [Part] private LotteryTicketTemplate allNumbers = null!;

    public void SetData(LotteryMainDBEntity lottery, int winnerCount)
    {
        (txt_DrawIndex.Content, txt_TotalAmount.Content, txt_WinnerCount.Content) = ($"{lottery.key}", $"{lottery.TotalPoolAmount}", $"{winnerCount}");
        allNumbers.SetNumbers(lottery.drawNumberList);
        if (winnerCount > 0) allNumbers.Mark(lottery.drawNumberList);
    }
}
