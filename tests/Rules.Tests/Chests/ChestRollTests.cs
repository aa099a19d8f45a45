/*
 * Rolls chests in large numbers and compares them with the excel tables that describe them.
 * Presets, the fortune chest, the fixed card pool and the cycle each go through their own
 * ChestRewardFunction call or setup, with one player record per test. Exact promises, such as card
 * totals and gold ranges, must hold in every roll. Chances are counted over many rolls and handed
 * to AssertChance, which tolerates normal scatter. The constructor enters a context before each
 * test, so table changes made through Tables.Use come after it.
 */
namespace ZarnGame;

public class ChestRollTests
{
    /// <summary>
    /// Shared among the tiers of one chest type, so a type with five tiers gets 20,000 rolls for
    /// each, and the running time does not grow with the number of tiers.
    /// </summary>
    private const int RollsPerChest = 100_000;

    private readonly PlayerData player = new() { playerDBEntity = new() { PlayerKey = "1" } };

    public ChestRollTests() => OwnContext.Enter();

    public static TheoryData<string> ChestTypes => [.. ChestMainExcelManager.Instance.GetTable().Keys];

    [Theory, MemberData(nameof(ChestTypes))]
    public void EveryChestHoldsWhatItsScreensPromise(string type)
    {
        var tiers = ChestInfoExcelManager.Instance.getTableByType(type).Values;
        var rarities = BaseCardExcelManager.Instance.GetList().ToDictionary(card => card.id, card => (int)card.rarityType);
        var rolls = RollsPerChest / tiers.Count;
        foreach (var content in tiers)
        {
            var cardTier = ChestMainExcelManager.Instance.GetDataByID(type)!.CardTier(content.lv);
            var (certain, chances) = (content.GuaranteedCards(cardTier), content.AdditionalCardChances(cardTier));
            // Indexed by the numeric value of CardRarityType. Rarities without a guarantee count
            // as 0, so the array lines up with held and additional.
            int[] least = [.. Enumerable.Range(0, 6).Select(rarity => certain.GetValueOrDefault((CardRarityType)rarity))];
            int[] additional = new int[least.Length], held = new int[least.Length];
            var withDiamonds = 0;

            for (var roll = 0; roll < rolls; roll++)
            {
                int cards = 0, gold = 0;
                Array.Clear(held);
                foreach (var (kind, quantity, cardId) in ChestRewardFunction.CreateNewChest_FromPreset(type, content.lv, player).intermediateRewardTable)
                {
                    // Gold is assigned, not summed, so the range check below expects one money
                    // entry per chest. For diamonds the entry is counted and its amount ignored,
                    // because the promise is a chance.
                    if (kind == IntermediateRewardType.money) gold = quantity;
                    else if (kind == IntermediateRewardType.diamond) withDiamonds++;
                    else if (kind != IntermediateRewardType.soul)
                    {
                        held[rarities[cardId]] = held[rarities[cardId]] + quantity;
                        cards = cards + quantity;
                    }
                }
                if (cards != content.totalCard || gold < content.minGold || gold > content.maxGold) Assert.Fail($"{content}: {cards} cards, {gold} gold");
                for (var rarity = 0; rarity < held.Length; rarity++)
                {
                    if (held[rarity] < least[rarity]) Assert.Fail($"{content}: only {held[rarity]} {(CardRarityType)rarity} cards");
                    // Whatever exceeds the guarantee must have come from the additional draws.
                    // With 3 guaranteed and 5 held, 2 are counted towards the chance of that
                    // rarity.
                    additional[rarity] += held[rarity] - least[rarity];
                }
            }

            // diamondChance is a percentage, while the card chances are already fractions. Each
            // roll is one trial for diamonds, but GetAdditionalCardNumber() trials for cards.
            AssertChance(content.diamondChance / 100.0, withDiamonds, rolls);
            foreach (var (rarity, chance) in chances)
                AssertChance((double)chance, additional[(int)rarity], rolls * content.GetAdditionalCardNumber());
        }
    }

    [Theory]
    [InlineData("select", IntermediateRewardType.selectableCard, 2)]
    [InlineData("change", IntermediateRewardType.changeableCard, 3)]
    [InlineData("magic", IntermediateRewardType.specificCard, 1)]
    public void EntriesComeInRevealOrderWithDistinctUnlockedCards(string type, IntermediateRewardType kind, int offered)
    {
        string[] order = ["soul", "money", "diamond", "normal", "rare", "character", "epic", "legendary"];
        for (var roll = 0; roll < 100; roll++)
        {
            var entries = ChestRewardFunction.CreateNewChest_FromPreset(type, 4, player).GetEssentialData().chestRewardDBTable!.Values;
            var cards = entries.SelectMany(entry => entry.CardIds()).Select(id => BaseCardExcelManager.Instance.GetDataByID(id)!).ToList();
            // An entry with cards ranks by the rarity of its first card, another by the name of
            // its reward type. Sorting the ranks must change nothing; equal neighbours are fine,
            // so several rare entries may follow each other.
            var ranks = entries.Select(entry => order.IndexOf(
                entry.CardIds() is [var id, ..] ? $"{BaseCardExcelManager.Instance.GetRarityById(id)}" : $"{entry.rewardData!.TypeOfReward}")).ToList();

            Assert.Equal(ranks.Order(), ranks);
            Assert.Distinct(cards);
            // The chests are rolled at level 4, so no card may need a higher arena.
            Assert.All(cards, card => Assert.InRange(card.requiredArenaLevel, 1, 4));
            Assert.All(entries.Where(entry => entry.CardIds().Count > 0), entry =>
                Assert.Equal((kind, offered), (entry.rewardData!.TypeOfReward, entry.CardIds().Count)));
        }
    }

    [Fact]
    public void ACardThatThePlayerLacksIsTwentyTimesAsLikelyAsAWellCollectedOne()
    {
        // The player gets 500 pieces of each hero but the first, which alone keeps the weight of a
        // missing card. It weighs 20 against 1 for each other: with 5 heroes that would be 20 / 24
        // of the draws.
        var heroes = BaseCardExcelManager.Instance.ChestCardsOf(CardRarityType.character, 1);
        foreach (var owned in heroes.Skip(1))
            new ApplyFinalRewardGOP(new SingleFinalRewardData { rewardType = FinalRewardType.SpecificCard, intParam = owned, quantity = 500 }).execute(player);

        var drawn = Enumerable.Range(0, 5000).Count(_ => new CardPieceChanceCompute(player, 1).GetNextCard(CardRarityType.character) == heroes[0]);

        AssertChance(20.0 / (20 + heroes.Count - 1), drawn, 5000);
    }

    [Fact]
    public void AFortuneChestHoldsTwoCardsOfTheListAndTheLegendaryOneByItsChance()
    {
        // One card for each rarity but the first in Rarities. The last is the legendary one, which
        // list[^1] below relies on.
        int[] list = [.. ChestRewardFunction.Rarities.Skip(1).Select(rarity => BaseCardExcelManager.Instance.ChestCardsOf(rarity, 7)[0])];
        var legendary = 0;
        for (var roll = 0; roll < 5000; roll++)
        {
            var lucky = ChestRewardFunction.CreateNewChest_FortuneChest("fortune", 7, player, list)
                .intermediateRewardTable.FindAll(e => list.Contains(e.param1));
            Assert.Equal(2, lucky.Count);
            legendary += lucky.Count(entry => entry.param1 == list[^1] && entry.quantity == GameDefinitions.Instance.LEGENDARY_FORTUNE_CARD_NUM);
        }
        AssertChance(.1, legendary, 5000);
    }

    [Fact]
    public void AFixedCardChestHoldsExactlyOneCardOfThePool()
    {
        // Exactly one entry may name a card of the pool, so an ordinary draw of the same hero
        // beside the fixed one would fail the test too.
        int[] pool = [.. BaseCardExcelManager.Instance.ChestCardsOf(CardRarityType.character, 1).Take(3)];
        player.chestFixCardTable = new() { ["hero"] = [.. pool.Select(id => new ChestFixCardDBEntity { cardId = id })] };
        for (var roll = 0; roll < 200; roll++)
            Assert.Single(ChestRewardFunction.CreateNewChest_FromPreset("hero", 1, player).intermediateRewardTable, entry => pool.Contains(entry.param1));
    }

    [Fact]
    public void TheCyclePassesItsLeadInOnceAndStandsStillWithoutRoomOrWhenARollFails()
    {
        // Index -1 is the lead-in, and the cycle proper runs over 0 and 1. The first four rolls
        // move the index through -1, 0, 1, 0 and leave it at 1. From the fifth on, four chests are
        // held and it stays there, hence gold twice.
        Tables.Use<ChestCycleExcelEntity>(
            new() { id = -1, chestTypeName = "first" }, new() { id = 0, chestTypeName = "wood" }, new() { id = 1, chestTypeName = "gold" });
        var record = player.playerDBEntity!;
        record.ChestCycleIndex = ChestCycleExcelManager.Instance.GetMinIndex();
        // The query is lazy: the rolls happen while Assert.Equal walks through won, so the chests
        // may be cleared only after that. Each chest is stored once it is rolled, and fills a
        // place for the next roll.
        var won = Enumerable.Range(0, 6)
            .Select(key => (player.playerChest![key] = ChestRewardFunction.CreateNewChest_FromCycle(player).chestBaseData).ChestTypeID);
        Assert.Equal(["first", "wood", "gold", "wood", "gold", "gold"], won);

        // Room is made first, so that the index can stand still only because the roll fails, here
        // for want of slot rows.
        player.playerChest!.Clear();
        Tables.Use<ChestSlotExcelEntity>();
        Assert.Throws<ChestRollException>(() => ChestRewardFunction.CreateNewChest_FromCycle(player));
        Assert.Equal(1, record.ChestCycleIndex);
    }

    /// <summary>Allows five standard deviations.</summary>
    private static void AssertChance(double chance, int hits, int trials)
    {
        // For a chance of .1 in 5000 trials this is 5 * sqrt(450), about 106, so 394 to 606 hits
        // pass. Math.Max keeps the root real if rounding lifts a chance above 1, and the small
        // addend absorbs rounding when the chance is 0 or 1.
        var tolerance = 5 * Math.Sqrt(trials * chance * Math.Max(0, 1 - chance)) + 1e-6;
        Assert.InRange(hits, trials * chance - tolerance, trials * chance + tolerance);
    }
}
