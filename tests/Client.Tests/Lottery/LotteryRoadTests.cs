/*
 * Plays the lottery through the client's own screens against a test server: buy a ticket, watch or
 * miss the draw, collect the prize. The tests buy through BuyTheWinningTicket, which reads the
 * round's numbers from the server in advance, so the win is certain. They then steer time by
 * moving the date relative to the round's own times, and compare the panels with the balance and
 * tickets in the player's data.
 */
namespace ZarnGame;

public sealed class LotteryRoadTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    public LotteryRoadTests() => ann = game.Launch(AccountStage.Veteran);

    /// <summary>
    /// Read from the server at each use, so a value that must outlast a change of round has to be
    /// kept in a local.
    /// </summary>
    private LotteryRound Round => game.Server.Run(() => game.Server.Get<LotteryRoundTable>().Current()!);

    public void Dispose() => game.Dispose();

    [Fact]
    public void APlayerBuysATicketWatchesTheDrawAndCollects()
    {
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;
        var panel = BuyTheWinningTicket();

        // MoveDate takes a distance, not a date: with the stream at 12:00:00 and the server at
        // 09:00:00 the clock moves by 2:59:58, two seconds short of the start.
        game.MoveDate(Round.Main.startStreamTime.AddSeconds(-2) - game.Server.Now);
        ann.Host.Wait(0.6);
        Assert.Single(panel.streamSubPanel.Object.GetComponentsInChildren<LotteryTicketTemplate>(), static ticket => ticket.Object.ActiveInHierarchy);
        ann.Host.Click("ChatInput");
        ann.Host.Type("Fingers crossed");
        Click("Send");
        ann.Host.FindText("Fingers crossed");
        ann.WaitFor<LotteryRewardPopup>();
        Assert.Equal(3, panel.streamSubPanel.gachaSubPanel.drawIndex);
        Assert.True(game.Server.Now < Round.Main.ClientFinishStreamTime);
        Click("Collect");

        var price = ann.Read(() => Round.Main.GetExcel()!.TicketPrice);
        // The price is paid once and the prize added once: 500 diamonds, a price of 20 and a prize
        // of 70 would give 550.
        Assert.Equal(diamonds - price + Round.Prize, ann.Data.playerDBEntity!.AccountDiamond);
        game.MoveDate(TimeSpan.FromMinutes(2));
        ann.Host.Wait(0.3);
        Assert.True(panel.buySubPanel.Object.Active);
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
        Assert.Equal(nameof(MainPanel), ann.Read(OverlapUIManager.Instance.GetTopUI));
    }

    [Fact]
    public void AWinThatWasDrawnWhileTheGameWasClosedIsCollectedOnce()
    {
        BuyTheWinningTicket();
        // Taken after the purchase, so the price is already gone and only the prize is missing.
        var expected = ann.Data.playerDBEntity!.AccountDiamond + Round.Prize;
        ann.Quit();
        game.Server.Stop();
        // The date moves while client and server are both down, so neither runs during the draw.
        game.Server.Clock.MoveDate(TimeSpan.FromDays(3));
        game.Server.Start();
        ann.Restart();

        ann.Launch();
        ann.WaitFor<LotteryRewardPopup>();
        Click("Collect");
        // If the reward still counted as uncollected after this restart, its popup would cover the
        // main panel again.
        game.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();
        ann.Host.Wait(1);

        Assert.Equal(nameof(MainPanel), ann.Read(OverlapUIManager.Instance.GetTopUI));
        Assert.Equal(expected, ann.Data.playerDBEntity!.AccountDiamond);
    }

    [Fact]
    public void ALateViewerStillGetsTheChatAfterAReconnectAndSeesTheResult()
    {
        BuyTheWinningTicket();
        game.MoveDate(Round.Main.startStreamTime.AddSeconds(10) - game.Server.Now);
        ann.CutLink();
        ann.WaitUntilOnline();
        ann.Host.Wait(0.5);

        game.Server.LogIn().Do(new ChatInLotteryRequest(ELotteryChatOpMode.Chat, "Still there?"));
        ann.Host.Wait(0.2);

        ann.Host.FindText("Still there?");
        Assert.True(ann.WaitFor<LotteryRewardPopup>().winArea.Active);
    }

    [Fact]
    public void AResultThatTheServerAnnouncesTellsAWinnerTheirShare()
    {
        BuyTheWinningTicket();
        var drawn = Round.Main;

        game.Server.Run(() => game.Server.Server.Send(ann.Key, new UpdateCurrentLotteryRewardEvent(GameOPResultCode.Success, drawn, rewardAmount: 70)));

        ann.WaitFor<LotteryRewardPopup>();
        ann.Host.FindText("You win 70 diamonds!");
        game.MoveDate(drawn.ClientFinishStreamTime - game.Server.Now);
        Click("Collect");
        Assert.True(Assert.Single(ann.Stored.currentLotteryTickets!).hasCheckedToGetReward);
    }

    private LotteryPanel BuyTheWinningTicket()
    {
        Click("Left/Lottery");
        var panel = ann.WaitFor<LotteryPanel>();
        // If the round draws 2, 5 and 7, the extra number is 1, the first of 1 to 10 that is not
        // drawn. The stored ticket must equal the drawn list, in the same order.
        var winning = Round.Main.drawNumberList;
        // The fourth number is one too many, and is refused.
        foreach (var number in winning.Append(Enumerable.Range(1, 10).Except(winning).First())) Click($"Number{number}");
        Click("Buy");
        ann.Host.Click(ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        ann.Host.Wait(0.5);
        Assert.Equal(winning, Assert.Single(ann.Stored.currentLotteryTickets!).drawNumberList);
        return panel;
    }

    private void Click(string name)
    {
        ann.Host.Click(name);
        ann.Host.Wait(0.5);
    }
}
