namespace ZarnGame.Game;

/// <summary>
/// A real server on a lasting data folder, and two players who shop, open chests and fight until the process is killed. Everything that a player
/// is told is printed at once, for the <see cref="KillWitness"/>.
/// </summary>
internal sealed class KillVictim
{
    /// <summary>The first word of the line that ends the start.</summary>
    public const string Ready = "ready";

    private const string PackShop = "RegularCash01";
    private const string ChestType = "wood";
    private const int Riches = 1_000_000;
    private const int StepsBetweenPurchases = 20;

    private readonly TestServer server;
    private readonly TestClient shopper;
    private readonly TestFighter fighter;
    private bool isFighting;
    private int inputsTold;
    private int roomTold;

    public KillVictim(string folder, int seed)
    {
        GameContent.Load();
        // Each start is ten minutes after the one before, which is more than a victim lives.
        server = new TestServer(options => options with { DataFolder = Path.Combine(folder, "server"), Seed = seed, VerifiesPeeks = false },
            TestServer.DefaultStart.AddMinutes(seed % 1000 * 10));
        shopper = LogIn("shopper");
        fighter = new TestFighter(server, LogIn("fighter"), seed);
        // The first start may have been killed before this.
        if (shopper.Player.AccountDiamond < Riches / 2) shopper.Change(static data => data.playerDBEntity!.AccountDiamond = Riches);
    }

    public void PlayUntilKilled()
    {
        Tell("wallet", Wallet());
        fighter.Resume();
        if (fighter.Room is not null) fighter.PlayUntil(() => fighter.Battle is not null);
        isFighting = fighter is { Battle: not null, Conclusion: null };
        if (isFighting) Tell("resumed", $"{fighter.Room!.roomId} {fighter.Battle!.pastPIAQueue.Count}");
        TellInputs();
        Tell("battles", $"{fighter.Client.Player.TotalPlayCount}");
        Tell(Ready, "");
        while (true)
        {
            BuyGold();
            OpenChest();
            Fight();
        }
    }

    private static void Tell(string what, string text)
    {
        Console.Out.WriteLine($"{what} {text}");
        Console.Out.Flush();
    }

    private TestClient LogIn(string name)
    {
        var client = server.Connect(new LoginData { LoginMethod = LoginType.Normal, LoginToken = name, Pwd = name, loginLanguage = "en" });
        client.LogIn().Require();
        return client;
    }

    private void Fight()
    {
        if (!isFighting)
        {
            // The room of a finished battle stays open for its players.
            fighter.Client.Do(new PlayerLeaveBattleRoomRequest());
            fighter.Search();
        }
        isFighting = true;
        for (var steps = 0; steps < StepsBetweenPurchases && fighter.Conclusion is null; steps++) server.Step(TimeSpan.FromSeconds(0.25));
        TellInputs();
        if (fighter.Conclusion is null) return;
        isFighting = false;
        Tell("battles", $"{fighter.Client.Player.TotalPlayCount}");
    }

    private void TellInputs()
    {
        if (fighter.Battle is not { } battle) return;
        if (roomTold != fighter.Room!.roomId)
        {
            roomTold = fighter.Room.roomId;
            inputsTold = 0;
        }
        foreach (var input in battle.pastPIAQueue.Skip(inputsTold))
        {
            // What follows tells where a card lies now, which changes.
            var lasting = input.GetPIALog().Split(",controlStatus")[0].ReplaceLineEndings(" ");
            Tell("input", $"{roomTold} {inputsTold++} {lasting}");
        }
    }

    private string Wallet(int gold = 0, int diamonds = 0, int cards = 0, int chests = 0)
    {
        var data = shopper.Data;
        return $"{data.playerDBEntity!.AccountMoney + gold} gold, {data.playerDBEntity.AccountDiamond + diamonds} diamonds, " +
            $"{data.playerCard!.Values.Sum(static card => card.CardPiece) + cards} pieces, {(data.playerChest?.Count ?? 0) + chests} chests";
    }

    private void BuyGold()
    {
        var pack = shopper.Data.shopRefreshTable![PackShop].slotTable[1];
        var gold = pack.itemList.Sum(static item => item.quantity);
        // The first purchase has a bonus.
        if (pack.firstBonusAvalible) gold += gold * pack.firstBonusPercentage / 100;
        Tell("buy", Wallet(gold, -pack.priceQuantity));
        shopper.Do(new BuyShopItemRequest(pack, PackShop, adTokenKey: AdRules.NoAdKey));
        Tell("wallet", Wallet());
    }

    private void OpenChest()
    {
        Tell("find", Wallet(chests: 1));
        var key = server.Run(() =>
        {
            var account = server.Server.Accounts[shopper.Key];
            return server.Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_FromPreset(ChestType, 5, account.Data)).Key;
        });
        Tell("wallet", Wallet());
        var content = FinalRewardFunction.GetFromChest(shopper.Ask<OpenChestResponse>(new OpenChestRequest(key)).Require().rewardData, null)!;
        Tell("open", Wallet(Sum(FinalRewardType.Money), Sum(FinalRewardType.Diamond), Sum(FinalRewardType.SpecificCard), -1));
        shopper.Do(new FinishOpenChestRequest(key));
        Tell("wallet", Wallet());

        int Sum(FinalRewardType kind) => content.rewards.Where(reward => reward.rewardType == kind).Sum(static reward => reward.quantity);
    }
}
