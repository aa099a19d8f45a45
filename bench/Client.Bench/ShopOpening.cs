/*
 * Sets up a veteran account on a test server, enters the game with its data and prints what the
 * shop costs. The openings come first, timed through ScreenOpening.Report, which steps the world
 * and draws nothing. Then a BenchScreen is made and frames are drawn, scrolled and at rest. The
 * order counts, since each timed opening relies on the close action before it to have brought back
 * the starting screen.
 */
using Engine;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the shop costs: opening it, each tab, a confirmation, and a scrolled frame of its longest tab.</summary>
internal static class ShopOpening
{
    /// <summary>The shop is built when the lobby has faded out.</summary>
    private const int OpeningFrames = 10;
    private const int Frames = 300;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var server = new TestServer(static options => options with { VerifiesPeeks = false });
        var key = server.CreateAccount(AccountStage.Veteran).PlayerKey;
        server.Run(() => server.Get<Shops>().Refresh(server.Server.Accounts[key]));

        using var world = BenchStart.MakeWorld();
        TimeControl.SetServerDatetime(server.Now);
        var player = server.PlayerDataOf(key);
        var manager = BenchStart.Enter(player);

        manager.ShowPanel<MainPanel>();
        ScreenOpening.Step(world, 60);
        Report("shop", () => manager.ShowPanel<ShopPanel>(), () => manager.ShowPanel<MainPanel>(), OpeningFrames);
        // The last close action went back to the main panel, so the shop is shown again and gets
        // 60 frames to settle before its tabs are timed.
        var shop = manager.ShowPanel<ShopPanel>();
        ScreenOpening.Step(world, 60);
        var tabs = player.GetAllShowedShopData().Values.Select(static shop => shop.ShopMainExcel!.shopMainGroupId);
        // The daily tab is left out because each close action returns to it, so opening it would
        // switch nothing.
        foreach (var tab in tabs.Distinct().Except([ShopPanel.DailyTab]))
            Report($"tab {tab}", () => shop.GoToPivot_ByKey(tab), () => shop.GoToPivot_ByKey(ShopPanel.DailyTab));
        Report("a chest's confirmation", () => shop.OnPressBuy(player.GetShopByShopId("RegularChest01")!.slotTable[1], default, "RegularChest01"),
            manager.ClearPopUp);

        shop.GoToPivot_ByKey("Skins");
        using var screen = new BenchScreen();
        var shelves = shop.rightContent.GetComponentInChildren<ScrollView>(includeInactive: true)!;
        FrameTimes.Report("scrolled frame, drawn", Enumerable.Range(0, Frames).Select(frame => Time(() =>
        {
            // Sweeps the position from 1 to 0 and back every 60 frames: frame 0 gives 1, frame 30
            // gives 0, frame 45 gives 0.5.
            shelves.VerticalPosition = Math.Abs(frame % 60 - 30) / 30f;
            screen.Draw(world);
        })));
        foreach (var tab in (string[])["Skins", "RegularCash"])
        {
            shop.GoToPivot_ByKey(tab);
            Draw(60);
            Console.WriteLine($"frame at rest in {tab}, drawn: {Time(() => Draw(Frames)) / Frames:0.000} ms");
        }

        void Report(string what, Action open, Action close, int frames = 2) => ScreenOpening.Report(world, what, open, close, frames);

        void Draw(int count)
        {
            for (var i = 0; i < count; i++) screen.Draw(world);
        }
    }
}
