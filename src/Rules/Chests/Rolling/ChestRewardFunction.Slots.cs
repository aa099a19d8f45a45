namespace ZarnGame;

public static partial class ChestRewardFunction
{
    /// <summary>The rarities that chests hold, from the commonest to the rarest.</summary>
    public static IReadOnlyList<CardRarityType> Rarities { get; } =
        [CardRarityType.normal, CardRarityType.rare, CardRarityType.epic, CardRarityType.character, CardRarityType.legendary];

    /// <summary>The rarity that a slot falls back to while no card of its own is unlocked.</summary>
    public static IReadOnlyDictionary<CardRarityType, CardRarityType> DowngradeRule { get; } = new Dictionary<CardRarityType, CardRarityType>
    {
        [CardRarityType.legendary] = CardRarityType.character,
        [CardRarityType.epic] = CardRarityType.rare,
        [CardRarityType.rare] = CardRarityType.normal,
        [CardRarityType.character] = CardRarityType.normal,
    };

    /// <summary>Follows <see cref="DowngradeRule"/> until it reaches a rarity that is unlocked at the tier.</summary>
    public static CardRarityType Downgrade(CardRarityType rarity, int arenaLv) =>
        Downgrade(rarity, candidate => BaseCardExcelManager.Instance.ChestCardsOf(candidate, arenaLv).Count > 0);

    public static CardRarityType Downgrade(CardRarityType rarity, Func<CardRarityType, bool> isUnlocked)
    {
        while (!isUnlocked(rarity) && DowngradeRule.TryGetValue(rarity, out var lower)) rarity = lower;
        return rarity;
    }

    private static void FillSlots(IntermediateChestDBGroup group)
    {
        FillCardSlots_NEW(group);
        FillMustCards_NEW(group);
        DowngradeRarity(group);
    }

    private static void DowngradeRarity(IntermediateChestDBGroup group)
    {
        var tier = CardTierOf(group);
        foreach (var slot in group.cardCountOfSlots) slot.rarity = Downgrade(slot.rarity, tier);
    }

    /// <summary>Each slot gets the whole part of its share of the cards. The leftover cards are drawn by the fractions of the shares.</summary>
    private static void FillCardSlots_NEW(IntermediateChestDBGroup group)
    {
        var rows = ChestSlotExcelManager.Instance.getChestSlotChance(group.chestInfo.chestType)?.Values ?? [];
        int totalChance = rows.Sum(static row => row.chance), cards = group.chestInfo.totalCard_NotIncludeMust;
        if (rows.Count == 0 || (cards > 0 && totalChance <= 0)) throw new ChestRollException($"{group.chestInfo} has no slot for its cards.");
        if (cards <= 0) return;

        var slots = group.cardCountOfSlots;
        var leftover = cards;
        foreach (var row in rows)
        {
            var (certain, fraction) = Math.DivRem(row.chance * cards, totalChance);
            slots.Add(new(row.slotIndex, row.cardRarityType) { mustCount = certain, remainChance = fraction });
            leftover -= certain;
        }
        var totalFractions = leftover * totalChance;
        for (; leftover > 0; leftover--)
        {
            int draw = RandomGenerator.nextInt(0, totalFractions), winner = 0;
            while (draw >= slots[winner].remainChance) draw -= slots[winner++].remainChance;
            slots[winner].mustCount++;
        }
        slots.RemoveAll(static slot => slot.mustCount == 0);
    }

    /// <summary>Guaranteed cards join the last slot of their rarity, unless that is slot 0; otherwise they get a slot of their own.</summary>
    private static void FillMustCards_NEW(IntermediateChestDBGroup group)
    {
        var slots = group.cardCountOfSlots;
        foreach (var rarity in Rarities)
        {
            var count = group.chestInfo.GetCardMustQuantity_FromInput(rarity);
            if (count < 1) continue;
            if (slots.FindLast(slot => slot.rarity == rarity) is { index: >= 1 } last) last.mustCount += count;
            else slots.Add(new(slots.Count == 0 ? 0 : slots[^1].index + 1, rarity) { mustCount = count });
        }
    }

    private static int CardTierOf(IntermediateChestDBGroup group) => group.chestBaseData.mainExcel!.CardTier(group.chestBaseData.ArenaLv);
}
