namespace ZarnGame.Server;

/// <summary>Draws the cards that the fortune chest and the fixed-card chests promise a player.</summary>
internal static class FeaturedCards
{
    private static readonly IReadOnlyList<CardRarityType> FortuneRarities =
        [CardRarityType.rare, CardRarityType.character, CardRarityType.epic, CardRarityType.legendary];

    public static void RenewAll(PlayerData data)
    {
        RenewFortuneCards(data);
        data.chestFixCardTable =
            ChestFixCardExcelManager.Instance.GetList().ToDictionary(static pool => pool.chestType, pool => DrawPool(data.playerDBEntity!, pool));
    }

    /// <summary>One card of each rarity that the player has unlocked.</summary>
    public static void RenewFortuneCards(PlayerData data)
    {
        var (player, cards) = (data.playerDBEntity!, new ShopGetCardFunction(data));
        var paramId = FortuneChestParamExcelManager.Instance.GetList().FirstOrDefault()?.ID ?? "";
        data.fortuneCardList =
        [
            .. FortuneRarities.Select(cards.GetNext).Where(static id => id >= 0)
                .Select(id => new FortuneCardDBEntity { PlayerKey = player.PlayerKey, fortuneChestParamId = paramId, cardId = id }),
        ];
    }

    /// <summary>Takes the cards that a chest gave out of the player's pool for its type. An empty pool is drawn again.</summary>
    public static void RemoveGiven(PlayerData data, string chestType, IntermediateChestDBGroup roll)
    {
        if (ChestFixCardExcelManager.Instance.GetDataByID(chestType) is not { } row || data.chestFixCardTable?.GetValueOrDefault(chestType) is not { } pool)
            return;
        pool.RemoveAll(card => roll.intermediateRewardTable.Exists(entry => entry.param1 == card.cardId));
        if (pool.Count == 0) pool.AddRange(DrawPool(data.playerDBEntity!, row));
    }

    /// <summary>The cards are of the highest rarity that the chest guarantees, so each of them finds a slot in it.</summary>
    private static List<ChestFixCardDBEntity> DrawPool(PlayerDBEntity player, ChestFixCardExcelEntity pool)
    {
        var content = ChestInfoExcelManager.Instance.getDataByTypeTier(pool.chestType, player.ArenaLV);
        var rarity = ChestRewardFunction.Rarities.LastOrDefault(rarity => content?.GetCardMustQuantity_FromInput(rarity) > 0, CardRarityType.normal);
        var unlocked = BaseCardExcelManager.Instance.ChestCardsOf(ChestRewardFunction.Downgrade(rarity, player.ArenaLV), player.ArenaLV);
        return RandomGenerator.GetRandomNElementsFromList(unlocked, pool.NumberOfCardsInPool).ConvertAll(id =>
            new ChestFixCardDBEntity { PlayerKey = player.PlayerKey, chestParamId = pool.chestType, cardId = id, recordTime = TimeControl.GetNowTime() });
    }
}
