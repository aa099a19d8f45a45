using Engine;
using ZarnGame;
using static ThreadClock;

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
        string key = server.CreateAccount(AccountStage.Veteran).PlayerKey;
        server.Run(() => server.Get<Shops>().Refresh(server.Server.Accounts[key]));

        using var world = new World();
        world.Screen.Set(1920, 1080);
        GameWorld.Enter();
        TimeControl.SetServerDatetime(server.Now);
        var manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        var player = server.PlayerDataOf(key);
        ClientDataController.Instance.Install(player);

        manager.ShowPanel<MainPanel>();
        ScreenOpening.Step(world, 60);
        Report("shop", () => manager.ShowPanel<ShopPanel>(), () => manager.ShowPanel<MainPanel>(), OpeningFrames);
        var shop = manager.ShowPanel<ShopPanel>();
        ScreenOpening.Step(world, 60);
        var tabs = player.GetAllShowedShopData().Values.Select(static shop => shop.ShopMainExcel!.shopMainGroupId);
        foreach (string tab in tabs.Distinct().Except([ShopPanel.DailyTab]))
            Report($"tab {tab}", () => shop.GoToPivot_ByKey(tab), () => shop.GoToPivot_ByKey(ShopPanel.DailyTab));
        Report("a chest's confirmation", () => shop.OnPressBuy(player.GetShopByShopId("RegularChest01")!.slotTable[1], default, "RegularChest01"),
            manager.ClearPopUp);

        shop.GoToPivot_ByKey("Skins");
        using var screen = new BenchScreen();
        var shelves = shop.rightContent.GetComponentInChildren<ScrollView>(includeInactive: true)!;
        var frames = Enumerable.Range(0, Frames).Select(frame => Time(() =>
        {
            shelves.VerticalPosition = Math.Abs(frame % 60 - 30) / 30f;
            screen.Draw(world);
        })).Order().ToArray();
        Console.WriteLine($"scrolled frame, drawn: median {frames[Frames / 2]:0.0} ms, one in twenty above {frames[Frames * 19 / 20]:0.0} ms");
        foreach (string tab in (string[])["Skins", "RegularCash"])
        {
            shop.GoToPivot_ByKey(tab);
            Draw(60);
            Console.WriteLine($"frame at rest in {tab}, drawn: {Time(() => Draw(Frames)) / Frames:0.000} ms");
        }

        void Report(string what, Action open, Action close, int frames = 2) => ScreenOpening.Report(world, what, open, close, frames);

        void Draw(int count)
        {
            for (int i = 0; i < count; i++) screen.Draw(world);
        }
    }
}
