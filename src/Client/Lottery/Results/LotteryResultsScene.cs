/*
 * Shows the lottery's result screens with made-up rounds and tickets: two results, the history and
 * the notice. ShowResult takes the same path as the reward event, Judge and then Open. The steps
 * depend on their order, as the later ones close the popup that was left open before them.
 */
namespace ZarnGame.Client;

public sealed class LotteryResultsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        ShowResult("2:7:9", "10:7:2", "3:5:8");
        // The popup is still open from the first result, so Open only gives it new data.
        Step("lost", static () => ShowResult("2:7:9", "1:4:10", "3:5:8", "1:2:3", "4:5:6", "7:8:9", "1:5:9", "2:4:6", "3:6:10", "8:9:10"));
        Step("history", () =>
        {
            Manager.ClosePopupDirectly<LotteryRewardPopup>();
            // There are three rounds but two counts, so the row of round 10 falls back to 0
            // winners.
            Manager.PopupDirectly<LotteryHistoryPopup>()!.SetData([Round(12, "7:2:10", 1480), Round(11, "4:1:9", 1235), Round(10, "3:8:5", 990)], [1, 0]);
        });
        Step("notice", () =>
        {
            Manager.ClosePopupDirectly<LotteryHistoryPopup>();
            Manager.PopupDirectly<LotteryPopup>()!.UpdateLotteryInfo(isCurrent: true);
        });
    }

    private static LotteryMainDBEntity Round(int key, string numbers, int pool) =>
        new() { key = key, lotteryID = LotteryActivityExcelManager.Instance.GetList()[0].id, AllDrawNumber = numbers, TotalPoolAmount = pool };

    private static void ShowResult(params string[] sets)
    {
        var round = Round(12, "7:2:10", 1480);
        List<LotteryTicketDBEntity> tickets = [.. sets.Select(static numbers => new LotteryTicketDBEntity { AllDrawNumber = numbers })];
        LotteryTickets.Judge(tickets, round, round.TotalPoolAmount);
        LotteryRewardPopup.Open(round, tickets);
    }
}
