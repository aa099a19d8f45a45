/*
 * Rolls a chest's content into the group's intermediateRewardTable: first-hand currency amounts,
 * and card entries with the alternatives that the player may pick. The featured chests share the
 * currency roll and Draw, but place their own cards.
 */
namespace ZarnGame;

public static partial class ChestRewardFunction
{
    private static void GenerateGoldSoulAndDiamond(IntermediateChestDBGroup group)
    {
        var content = group.chestInfo;
        Add(IntermediateRewardType.money, content.minGold, content.maxGold);
        Add(IntermediateRewardType.soul, content.minSoul, content.maxSoul);
        if (RandomGenerator.nextInt(0, 100) < content.diamondChance) Add(IntermediateRewardType.diamond, content.minDiamond, content.maxDiamond);

        void Add(IntermediateRewardType currency, int least, int most)
        {
            // The upper bound of nextInt is exclusive, hence most + 1 below. A range of 5 to 3
            // throws here, and a roll of 0 adds no entry.
            if (most < least - 1) throw new ChestRollException($"{content} holds {least} to {most} of {currency}.");
            var amount = RandomGenerator.nextInt(least, most + 1);
            if (amount > 0) group.intermediateRewardTable.Add(new(currency, amount));
        }
    }

    private static void DetermineCardId(IntermediateChestDBGroup group)
    {
        // A choose-one entry counts its first card among those offered, so 3 selectable cards need
        // 2 alternatives, while 2 changes need 2. If both are set, the selectable kind wins.
        var (type, alternatives) = group.chestInfo switch
        {
            { numberOfSelectableCard: >= 2 and var offered } => (IntermediateRewardType.selectableCard, offered - 1),
            { totalChangeTime: >= 1 and var changes } => (IntermediateRewardType.changeableCard, changes),
            _ => (IntermediateRewardType.specificCard, 0),
        };
        var pool = new CardPieceChanceCompute(group.playerData, CardTierOf(group));
        var slots = group.cardCountOfSlots;
        // Each slot gets its main card before any alternative is drawn, so alternatives can't use
        // up a card that a later slot must have. The shared pool also keeps a card from coming up
        // twice.
        var entries = slots.ConvertAll(slot => new SingleIntermediateReward(type, slot.mustCount, Draw(group, pool, slot)));
        // One alternative for each entry in turn, so that a pool that runs short is shared evenly.
        for (var pass = 0; pass < alternatives; pass++)
        {
            for (var i = 0; i < entries.Count; i++)
            {
                // An empty pool just leaves the entry with fewer alternatives, whereas a missing
                // main card makes Draw throw.
                if (pool.GetNextCard(slots[i].rarity) is { } cardId) entries[i].additionalCardId.Add(cardId);
            }
        }
        group.intermediateRewardTable.AddRange(entries);
    }

    private static int Draw(IntermediateChestDBGroup group, CardPieceChanceCompute pool, SingleSlotInChest slot) =>
        pool.GetNextCard(slot.rarity) ?? throw new ChestRollException($"{group.chestInfo} has more {slot.rarity} slots than there are cards.");
}
