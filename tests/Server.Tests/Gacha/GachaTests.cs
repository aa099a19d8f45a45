/*
 * Checks the gacha draws in two ways: by calling GachaSystem directly, where the shown chances are
 * compared with counted draws and with the table rows, and by buying through the shop as a client.
 * The tests share one veteran account, logged in by the constructor. Purchases are built from the
 * shop slots in that player's current data, so changes to the player must come before the purchase
 * that depends on them.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class GachaTests : IDisposable
{
    private const string Ticket = "MultiPVPTicket";

    private readonly TestServer server = new();
    private readonly TestClient ann;

    /// <summary>
    /// Field initializers run before the constructor body, so the server exists when ann logs in.
    /// </summary>
    public GachaTests() => ann = server.LogIn(AccountStage.Veteran);

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Draws often enough to compare frequencies with the listed chances, for single items and for
    /// whole groups of rarity and reward type. The two ratings for the card gacha test the list at
    /// both a low and a high party level.
    /// </summary>
    [Theory]
    [InlineData("PartyCards", 0)]
    [InlineData("PartyCards", 100_000)]
    [InlineData("Decorations", 0)]
    public void AHundredThousandDrawsGiveTheShownChances(string gachaId, int partyRating)
    {
        const int Draws = 100_000;
        var player = ann.Data;
        player.ffaPlayerData!.nowElo = partyRating;
        server.Run(() =>
        {
            var (system, gacha) = (GachaSystem.Instance, GachaMainExcelManager.Instance.GetDataByID(gachaId));
            var listed = system.GetAllGachaItemByGachaMainID_ForClientUI(gacha, player).Values.SelectMany(static items => items).ToList();
            var shares = system.GetDecoGachaProbabiltyTable(gacha, player);
            var counts = system.GetRewardsByGachaIDAndNum(gachaId, Draws, player).CountBy(static item => item.GachaItemID).ToDictionary();

            // Summing only over listed items must give all the draws, so nothing unlisted can come
            // out. An item that was never drawn has no count, and looking it up throws.
            Assert.Equal(Draws, listed.Sum(item => counts[item.GachaItemID]));
            Assert.Equal(1, shares.Values.Sum(), tolerance: 1e-4);
            Assert.All(listed, item => AssertNear(item.probability, counts[item.GachaItemID]));
            Assert.All(shares, share => AssertNear(share.Value, listed.Where(item => GroupOf(item) == share.Key).Sum(item => counts[item.GachaItemID])));
        });

        // Decorations carry their own rarity. Cards have no decoration row, so their rarity is
        // translated through the map into the same scale.
        static (EDecoRarity, FinalRewardType) GroupOf(GachaItemExcelEntity item) =>
            (item.DecoRow?.decoRarity ?? GachaMachine_PartyCard.rarityToDeckTypeMap[item.CardRow!.rarityType], item.GachaRewardType);

        // Allows 4.5 standard deviations of a binomial count. For a chance of 0.01, about 1000
        // draws are expected and the deviation is the root of 990, about 31.5, so 142 either way
        // is accepted.
        static void AssertNear(double chance, int count) => Assert.Equal(chance * Draws, count, tolerance: 4.5 * Math.Sqrt(Draws * chance * (1 - chance)));
    }

    /// <summary>
    /// A featured decoration has a table row of its own beside the row for the whole SSR pool. It
    /// must be listed once, with its own chance, and the remaining SSR decorations must divide the
    /// pool's chance equally.
    /// </summary>
    [Fact]
    public void AFeaturedDecorationLeavesItsPoolAndNoTableRowChanges() => server.Run(() =>
    {
        var gacha = GachaMainExcelManager.Instance.GetDataByID("Decorations")!;
        var items = GachaSystem.Instance.GetAllGachaItemByGachaMainID_ForClientUI(gacha, new())[FinalRewardType.Decoration];
        var featured = gacha.allGachaItems!.First(static row => row.DecoRow != null);
        var pool = gacha.allGachaItems!.Single(static row => (row.GachaRewardType, row.itemName) == (FinalRewardType.Decoration, nameof(EDecoRarity.SSR)));
        var others = items.FindAll(static item => item is { isPickUpItem: false, DecoRow.decoRarity: EDecoRarity.SSR });

        Assert.True(items[0].isPickUpItem);
        Assert.Equal(ChanceOf(featured), Assert.Single(items, item => item.itemName == featured.itemName).probability, tolerance: 1e-4);
        Assert.Equal(ChanceOf(pool), others.Count * Assert.Single(others.Select(static item => item.probability).Distinct()), tolerance: 1e-4);
        // The flag must appear only on the listed items. The table rows serve every player, so a
        // flag set there would leak into later lists.
        Assert.DoesNotContain(gacha.allGachaItems!, static row => row.isPickUpItem);

        // The numbers in the rows are weights, so a chance is the row's share of their sum.
        float ChanceOf(GachaItemExcelEntity row) => row.probability / gacha.allGachaItems!.Sum(static other => other.probability);
    });

    [Fact]
    public void BoughtTicketsAreCountedAndBuyDrawsOfUnlockedCards()
    {
        ann.Change(static data => data.playerItems[Ticket].itemNum = 100);
        var (pack, draws) = (Purchase("PartyTickets", 1), Purchase("PartyGacha", 1));
        ann.Do(pack);
        // Taken after the tickets are bought and before the draw, so the difference in card pieces
        // comes from the draw alone.
        var before = ann.Data;

        var drawn = ann.Ask<BuyShopItemResponse>(draws).allGachaRewardDic!["PartyCards"];
        server.Restart();

        var after = ann.Data;
        var bought = pack.slot!.itemList[0].quantity;
        Assert.Equal(draws.slot!.itemList[0].quantity, drawn.Count);
        // The 100 tickets given at the start don't count as bought, but they can be spent like the
        // others.
        Assert.Equal((bought, 100 + bought - draws.slot.priceQuantity), (after.ffaPlayerData!.boughtTicketCount, after.playerItems[Ticket].itemNum));
        Assert.Equal(drawn.Sum(static item => item.quantity), Pieces(after) - Pieces(before));
        server.Run(() => Assert.All(drawn, static item => Assert.InRange(item.CardRow!.requiredArenaLevel, 0, 1)));

        static int Pieces(PlayerData player) => player.playerCard!.Values.Sum(static card => card.CardPiece);
    }

    /// <summary>
    /// Each refusal has one cause: too few tickets, a slot changed by the client, or a shop that
    /// isn't open to this player.
    /// </summary>
    [Fact]
    public void DrawsThatAreUnpaidForgedLockedOrEmptyAreRefused()
    {
        Assert.Equal(ShopItemPayment_NotEnoughPlayerItem, ann.Refusal(Purchase("PartyGacha", 1)));

        var forged = Purchase("PartyGacha", 0);
        // The quantity is raised only in the request. The server compares the slot with its own
        // and refuses it.
        forged.slot!.itemList[0].quantity = 1000;
        Assert.Equal(ShopDataAreNotConsistentWithServer, ann.Refusal(forged));

        // With tickets in hand, the refusal can't be about payment: the slot isn't available to
        // ann.
        ann.Change(static data => data.playerDBEntity!.AccountGachaTicket = 5);
        Assert.Equal(ShopItemNotExist, ann.Refusal(Purchase("DecoGacha", 0)));

        ann.Change(static data => data.ffaPlayerData = null);
        Assert.Equal(ShopItemNotExist, ann.Refusal(Purchase("PartyGacha", 0)));
    }

    /// <summary>
    /// Sends back a slot as the server listed it, because a slot that differs is refused. The place
    /// counts from zero in the order of the table, and ElementAt throws if there is none.
    /// </summary>
    private BuyShopItemRequest Purchase(string shopId, int place) => new(ann.Data.GetShopByShopId(shopId)!.slotTable.Values.ElementAt(place), shopId);
}
