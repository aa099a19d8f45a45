/*
 * Checks the tables of chests, their slots, contents, cycle and rewards, and that each content can
 * be filled with enough different cards. Check first gathers cards, ladder tiers and slots into
 * lists, which the later checks of chests and contents read. This works because Each runs its
 * lambda at once, so the gathering calls must stay in front. CheckCardSupply then compares the
 * slots of a chest with the cards open at its tier.
 */
namespace ZarnGame.Content;

internal sealed class ChestReferences : IContentReferences
{
    private const string Pictures = "Sprite/ChestSprite/";
    private const string Parts = Pictures + "TopBotPartChest/";

    public void Check(ReferenceChecker check)
    {
        List<ChestSlotExcelEntity> slots = [];
        List<BaseCardExcelEntity> cards = [];
        List<int> tiers = [];
        check.Each<BaseCardExcelEntity>(cards.Add);
        // Only standard arenas above level 0 count as tiers; the others add an empty list.
        check.Each<ArenaExcelEntity>(arena => tiers.AddRange(arena is { arenaType: EArenaType.Standard, arenaLv: > 0 } ? [arena.arenaLv] : []));
        check.Each<ChestSlotExcelEntity>(slot =>
        {
            slots.Add(slot);
            check.Row<ChestMainExcelEntity>(slot.chestType);
            check.Require(slot.chance >= 0, "a chance is not negative");
        });
        check.Each<ChestMainExcelEntity>(chest =>
        {
            check.Sprite(Pictures, chest.closeImageName);
            check.Sprite(Pictures, chest.openImageName);
            check.Sprite(Parts, chest.topChestImageName, chest.secondTopChestImageName, chest.botChestImageName, chest.openImageName);
            // A content's ID is the chest type followed by the tier: type Gold with tiers 1 and 2
            // needs Gold1 and Gold2.
            check.Rows<ChestInfoExcelEntity>(tiers.Select(tier => chest.chestType + tier));
            check.Require(slots.Exists(slot => slot.chestType == chest.chestType && slot.chance > 0), "a chest needs a slot with a chance above 0");
        });
        check.Each<ChestInfoExcelEntity>(content =>
        {
            check.Row<ChestMainExcelEntity>(content.chestType);
            check.Row<FortuneChestParamExcelEntity>(content.fortuneChestParamId);
            check.Row<SpecifyChestItemExcelEntity>(content.specifySlotsSetId);
            // Only the first entry of each inner list is a card ID, so the rest is not looked up.
            check.Rows<BaseCardExcelEntity>(content.spe_cards_must.SelectMany(static named => named.List.Take(1)));
            check.Require(
                content.minGold <= content.maxGold && content.minSoul <= content.maxSoul && content.minDiamond <= content.maxDiamond,
                "a maximum is not below its minimum");
            check.Require(content.numberOfSelectableCard <= 2, "the reveal offers at most two cards");
            CheckCardSupply(check, content, slots, cards);
        });
        check.Each<SpecifyChestItemExcelEntity>(item => check.Row<BaseCardExcelEntity>(item.CardId));
        check.Each<ChestFixCardExcelEntity>(pool => check.Row<ChestMainExcelEntity>(pool.chestType));
        check.Each<ChestDescriptionExcelEntity>(text => check.Row<ChestMainExcelEntity>(text.chestType));
        check.Each<ChestCycleExcelEntity>(place =>
        {
            check.Row<ChestMainExcelEntity>(place.chestTypeName);
            // Each place needs its neighbour towards 0: 5 needs 4, and -3 needs -2. Both 1 and -1
            // need 0, and 0 finds itself. So the IDs have no gaps on either side.
            check.Row<ChestCycleExcelEntity>(place.id < 0 ? place.id + 1 : Math.Max(0, place.id - 1));
        });
        check.Each<RewardContentExcelEntity>(reward => check.Row<ChestMainExcelEntity>(reward.chestType));
        check.Each<AdTokenExcelEntity>(token =>
        {
            // The condition ties the check to a single row, so that a placement without a token is
            // reported once and not for every token.
            if (token.tokenId == nameof(AdPlacementType.reserveChest)) check.Rows<AdTokenExcelEntity>(Enum.GetNames<AdPlacementType>());
        });
    }

    /// <summary>Every slot needs a card of its own, also when the cards of a fortune list are kept out of the draw.</summary>
    private static void CheckCardSupply(ReferenceChecker check, ChestInfoExcelEntity content, List<ChestSlotExcelEntity> slots, List<BaseCardExcelEntity> cards)
    {
        var supply = cards.Where(card => card.functionalType == ECardFunctionalType.Normal && card.requiredArenaLevel <= content.lv)
            .CountBy(static card => card.rarityType).ToDictionary();
        var own = slots.FindAll(slot => slot.chestType == content.chestType);
        // Rarities with guaranteed cards but no slot of index 1 or above count as one more slot
        // each.
        var added = ChestRewardFunction.Rarities.Where(rarity =>
            content.GetCardMustQuantity_FromInput(rarity) > 0 && !own.Exists(slot => slot.cardRarityType == rarity && slot.slotIndex >= 1));
        var demand = own.Select(static slot => slot.cardRarityType).Concat(added).CountBy(rarity => ChestRewardFunction.Downgrade(rarity, supply.ContainsKey));
        // A fortune list has one card of a rarity.
        var excluded = content.fortuneChestParamId.Length > 0 ? 1 : 0;
        // With two epic slots and a fortune list, 2 + 1 = 3 epic cards must be open at this tier.
        // A rarity without cards counts as 0.
        foreach (var (rarity, count) in demand)
            check.Require(count + excluded <= supply.GetValueOrDefault(rarity), $"tier {content.lv} needs enough {rarity} cards for {count} slots");
    }
}
