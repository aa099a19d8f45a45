/*
 * Walks through the lottery's pages in named steps. SetDrawIn places the round's times around a
 * draw that lies a given wait from now, gives it fixed numbers and tickets, and has an open panel
 * start over with them.
 */
namespace ZarnGame.Client;

/// <summary>The pages of the lottery. The round is moved in time, so that the scene need not wait for the draw.</summary>
public sealed class LotteryScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        // Buying began 10 minutes ago and ends in 5, so the buying page opens.
        SetDrawIn(TimeSpan.FromMinutes(6));
        var panel = Manager.ShowPanel<LotteryPanel>();
        Step("picked", panel.buySubPanel.OnClick_AutoSelect);
        // Buying ended 10 seconds ago and the draw is 50 seconds off, which gives the countdown.
        Step("countdown", static () => SetDrawIn(TimeSpan.FromSeconds(50)));
        Step("chat", () => panel.GetNewChat(
        [
            new(1, "", "Good luck, everybody!", "Juniper", Player.playerDBEntity!.PortraitID),
            new(1, "", "Seven has never let me down, and it won't start doing so now", "Oswin", Player.playerDBEntity.PortraitID) { isWinner = true },
        ]));
        Step("show", () => SetDrawIn(TimeSpan.Zero));
        Step("balls", () =>
        {
            panel.streamSubPanel.gachaSubPanel.SetData(Player.currentLottery!);
            // Places the first two balls.
            panel.streamSubPanel.gachaSubPanel.ForceCreateBall(3);
        });
        Step("numbers", () => SetDrawIn(TimeSpan.FromSeconds(-30)));
        Step("lobby", () =>
        {
            SetDrawIn(TimeSpan.FromMinutes(5));
            panel.OnClick_Close();
        });
    }

    private static void SetDrawIn(TimeSpan wait)
    {
        // Works on a clone, so the round that the panel holds isn't changed under it.
        var (round, draw) = (Player.currentLottery!.Clone(), TimeControl.GetNowTime() + wait);
        round.startTime = draw.AddMinutes(-16);
        round.finishBuyingTime = draw.AddMinutes(-1);
        round.startStreamTime = draw;
        round.finishStreamTime = draw.AddMinutes(2);
        round.AllDrawNumber = "7:2:10";
        Player.currentLottery = round;
        // Against 7, 2 and 10, the first ticket has two hits, the second one and the third none.
        // Being already checked, they don't count as uncollected.
        Player.currentLotteryTickets = [.. ((string[])["2:7:9", "1:4:10", "3:5:8"]).Select(numbers =>
            new LotteryTicketDBEntity { AllDrawNumber = numbers, DrawIndex = round.key, hasCheckedToGetReward = true })];
        if (LotteryPanel.Shown is { } panel) panel.Init();
    }
}
