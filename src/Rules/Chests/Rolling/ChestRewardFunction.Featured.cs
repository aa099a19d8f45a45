namespace ZarnGame;

public static partial class ChestRewardFunction
{
    /// <summary>A chest that holds at most one card per rarity of the player's fortune list. The list's other cards can't come from it.</summary>
    public static IntermediateChestDBGroup CreateNewChest_FortuneChest(string chestId, int arenaLv, PlayerData playerData, IReadOnlyList<int> cardIdList)
    {
        var group = Begin(playerData, chestId, arenaLv);
        FillSlots(group);
        var chosen = DetermineFortuneCards(group, cardIdList);
        PlaceFeaturedCards(group, chosen, cardIdList);
        // Only a legendary card can be left over: the others are chosen among the rarities that have a slot.
        foreach (var cardId in chosen) AddCard(group, cardId, GameDefinitions.Instance.LEGENDARY_FORTUNE_CARD_NUM);
        return Finish(group);
    }

    /// <summary>A chest that draws some cards from the player's own pool for its type. The pool is only read.</summary>
    public static IntermediateChestDBGroup CreateNewChest_FixCards(string chestId, int arenaLv, PlayerData playerData)
    {
        var group = Begin(playerData, chestId, arenaLv);
        FillSlots(group);
        var pool = playerData.chestFixCardTable?.GetValueOrDefault(chestId)?.ConvertAll(static card => card.cardId) ?? [];
        PlaceFeaturedCards(group, GenerateFixCardsCardID(chestId, [.. pool]), pool);
        return Finish(group);
    }

    private static List<int> DetermineFortuneCards(IntermediateChestDBGroup group, IReadOnlyList<int> cardIdList)
    {
        List<int> chosen = [];
        if (FortuneChestParamExcelManager.Instance.GetDataByID(group.chestInfo.fortuneChestParamId) is not { NumberOfCardsDraw: > 0 } fortune) return chosen;
        var byRarity = cardIdList.ToLookup(RarityOf);
        if (RandomGenerator.nextInt(0, 100) < fortune.LegendaryChance && byRarity.Contains(CardRarityType.legendary))
            chosen.Add(RandomGenerator.GetRandomOneElementFromList([.. byRarity[CardRarityType.legendary]]));

        var others = byRarity.Where(cards => cards.Key != CardRarityType.legendary && group.cardCountOfSlots.Exists(slot => slot.rarity == cards.Key)).ToList();
        while (chosen.Count < fortune.NumberOfCardsDraw && others.Count > 0) chosen.Add(RandomGenerator.GetRandomOneElementFromList([.. TakeRandom(others)]));
        return chosen;
    }

    /// <summary>The fraction of the row's number of cards is the chance of one more.</summary>
    private static List<int> GenerateFixCardsCardID(string chestId, List<int> cardsInPool)
    {
        var wanted = ChestFixCardExcelManager.Instance.GetDataByID(chestId)?.NumberOfCardsDraw ?? 0;
        var count = (int)wanted + (RandomGenerator.nextFloat(0, 1) < wanted - (int)wanted ? 1 : 0);
        List<int> drawn = [];
        while (drawn.Count < count && cardsInPool.Count > 0) drawn.Add(TakeRandom(cardsInPool));
        return drawn;
    }

    /// <summary>Fills each slot with a featured card of its rarity, or else with a random one. Cards that find no slot stay in the list.</summary>
    private static void PlaceFeaturedCards(IntermediateChestDBGroup group, List<int> featured, IReadOnlyCollection<int> excluded)
    {
        GenerateGoldSoulAndDiamond(group);
        var pool = new CardPieceChanceCompute(group.playerData, group.chestBaseData.ArenaLv, excluded);
        foreach (var slot in group.cardCountOfSlots)
        {
            var index = featured.FindIndex(cardId => RarityOf(cardId) == slot.rarity);
            AddCard(group, index < 0 ? Draw(group, pool, slot) : featured[index], slot.mustCount);
            if (index >= 0) featured.RemoveAt(index);
        }
    }

    private static T TakeRandom<T>(List<T> list)
    {
        var index = RandomGenerator.nextInt(0, list.Count);
        var taken = list[index];
        list.RemoveAt(index);
        return taken;
    }
}
