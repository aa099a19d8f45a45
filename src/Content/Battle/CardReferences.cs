/*
 * Checks the cards, their levels and rules, and the buffs, including the balance of life among
 * cards. The levels are read first, since the pass over the cards needs to know which levels
 * exist, what numbers they have and which ones a rarity can reach. A card whose OriginalId is
 * another card is a party card: with the type Normal it has to repeat the original's numbers, and
 * it is left out where life is compared. A NotEnable card is excused from having a class, rules
 * and levels.
 */
namespace ZarnGame.Content;

internal sealed class CardReferences : IContentReferences
{
    public const string Pictures = "Sprite/CardUISprite/";

    private const int MostTimesTheLife = 2;

    public void Check(ReferenceChecker check)
    {
        HashSet<(int Card, int Level)> described = [];
        // One text for the numbers of a level makes them comparable at once and can be shown in
        // the fault. The keys are the same as in described, as both are filled from the same rows,
        // so a lookup by a described level can't fail.
        Dictionary<(int Card, int Level), string> numbers = [];
        check.Each<CardLevelExcelEntity>(level =>
        {
            described.Add((level.cardID, level.cardLevel));
            numbers.TryAdd((level.cardID, level.cardLevel), $"mana {level.manaCost}, numbers {string.Join(' ', level.paramList)}, life {level.providedHP}");
            // No other row may name card 0, the placeholder.
            if (level.ID != "0_1") check.Row<BaseCardExcelEntity>(level.cardID);
        });
        CheckLife(check);
        HashSet<(CardRarityType Rarity, int Level)> reachable = [];
        check.Each<CardLevelUpExcelEntity>(step => reachable.Add((step.rarityType, step.lv)));

        check.Each<BaseCardExcelEntity>(card =>
        {
            check.Sprite(Pictures, card.imageName);
            check.Text("CardFilter", card.cardTags);
            check.Require(card.DamageIndex is >= 0 and < 6, "DamageIndex is the place of one of the six parameters, from 0");
            // With the names Mana and Damage, index 1 passes and 0 fails. An index past the end
            // gives null, which fails as well instead of throwing.
            check.Require(!card.DealsDamage || card.paramNameListNoLocalization.ElementAtOrDefault(card.DamageIndex) is "Damage" or "Heal",
                "a card that hurts shows its damage, to which DamageIndex has to lead");
            check.Require(card.distanceRule is not (EDistanceRule.NearestWonder or EDistanceRule.FarestWonder or EDistanceRule.FarestSelfOfNeturalWonder),
                $"{card.distanceRule} describes a reach and is none");
            check.Rows<AttrNameExtendExcelEntity>(
                card.paramNameListNoLocalization.Where(name => name != GameDefinitions.Instance.CARD_PARAMETER_NO_USE));
            check.Require(card.voiceName == "" || Enum.IsDefined(typeof(CharacterEvent), card.voiceName), $"there is no CharacterEvent {card.voiceName}");
            check.Require(card is not { rarityType: CardRarityType.other, functionalType: ECardFunctionalType.Normal },
                "chests would give this card, which has no rarity");
            if (card.functionalType == ECardFunctionalType.Normal && card.OriginalId == card.id)
                check.Value<CardExpertPointExcelEntity>(static step => $"{step.cardID}", $"{card.id}");
            if (card.cardType == ECardType.Normal && card.OriginalId != card.id)
                foreach (var level in described.Where(known => known.Card == card.id).Select(static known => known.Level))
                {
                    // Null if the original has no such level, which also counts as a difference.
                    var original = numbers.GetValueOrDefault((card.OriginalId, level));
                    check.Require(numbers[(card.id, level)] == original,
                        $"a party card needs the numbers that card {card.OriginalId} has in CardLevelExcelEntity: at level {level} {original}");
                }
            // A skill may be of either base class, since active and passive ones share one
            // functionalType.
            if (card.functionalType == ECardFunctionalType.ActiveOrPassiveSkill)
                check.Class(card.cardFunctionID, typeof(CharacterActiveSkillCardBase), typeof(CharacterPassiveBuffBase));
            else if (card.functionalType != ECardFunctionalType.NotEnable) check.Class<AbstractZarnCardBase>(card.cardFunctionID);
            if (card.functionalType != ECardFunctionalType.NotEnable)
            {
                check.Rows<CardRuleExcelEntity>([$"Target_{card.targetType}", $"Distance_{card.distanceRule}", $"Area_{card.areaRule}"]);
                check.Value<CardLevelExcelEntity>(static level => $"{level.cardID}", $"{card.id}");
                // If rare cards reach the levels 2 and 3 and this one has rows for 1 and 2, level
                // 3 is missing.
                var missing = reachable.Where(step => step.Rarity == card.rarityType && !described.Contains((card.id, step.Level))).Select(step => step.Level);
                check.Require(!missing.Any(), $"CardLevelExcelEntity lacks its levels {string.Join(", ", missing)}");
            }
        });
        check.Each<AttrNameExtendExcelEntity>(parameter =>
        {
            check.Sprite("Sprite/AttrIcon/", parameter.iconName);
            check.Text("AttrNameCategory", parameter.attrId);
        });
        check.Each<CardRuleExcelEntity>(rule =>
        {
            check.Sprite("Sprite/CardInfoIcon/", rule.pic);
            check.Text("CardRuleCategory", rule.ruleType, rule.id);
            check.Require(rule.group is "Distance" or "Area" or "Target", "a rule's group is Distance, Area or Target");
        });
        check.Each<BuffExcelEntity>(buff =>
        {
            check.Row<BuffIconExcelEntity>(buff.buffIconId);
            check.Sprite("Sprite/Buff/", buff.iconName);
        });
        check.Each<BuffIconExcelEntity>(icon =>
        {
            if (icon.botIconType == EBuffIconType.ConstImage) check.Sprite("Sprite/Buff/", icon.botIconStringParam);
            if (icon.topIconType == EBuffIconType.ConstImage) check.Sprite("Sprite/Buff/", icon.topIconStringParam);
        });
        check.Each<SpecialGeneralBuffExcelEntity>(buff =>
        {
            check.Class<VariableAbilityBuffBase>(buff.buffClass);
            check.Rows<BaseCardExcelEntity>(buff.cardWhiteList);
            check.Row<BuffIconExcelEntity>(buff.buffIconId);
        });
        check.Each<SpeicalBuffGroupExcelEntity>(member => check.Row<SpecialGeneralBuffExcelEntity>(member.buffId));
        check.Each<CardRecommendExcelEntity>(pair =>
        {
            check.Row<BaseCardExcelEntity>(pair.characterId);
            check.Row<BaseCardExcelEntity>(pair.cardId);
        });
        check.Each<CardExpertPointExcelEntity>(step =>
        {
            check.Row<BaseCardExcelEntity>(step.cardID);
            check.Row<RewardContentExcelEntity>(step.rewardID);
        });
    }

    /// <summary>A card that seldom fits may bring much life, but not a whole deck of them.</summary>
    private static void CheckLife(ReferenceChecker check)
    {
        // Collected in a pass of its own, as a level row knows its card's id but not whether that
        // is a party card.
        HashSet<int> partyCards = [];
        check.Each<BaseCardExcelEntity>(card =>
        {
            if (card.OriginalId != card.id) partyCards.Add(card.id);
        });
        List<CardLevelExcelEntity> lively = [];
        check.Each<CardLevelExcelEntity>(level =>
        {
            // Cards without life could pull the sum of the weakest deck down to 0, and then any
            // life at all would be too much.
            if (level.providedHP > 0 && !partyCards.Contains(level.cardID)) lively.Add(level);
        });
        // Levels are judged apart, and from an excessive one just the card with the most life is
        // kept, so a level gives one fault.
        var excessive = lively.GroupBy(static level => level.cardLevel).Where(OutlivesEverybody)
            .Select(static cards => cards.MaxBy(static card => card.providedHP)).ToHashSet();
        // A second pass over the rows, so that the fault is raised while its own row is at hand.
        check.Each<CardLevelExcelEntity>(level => check.Require(!excessive.Contains(level),
            "the deck of the cards that bring the most life has at most twice as much as a usual one, or it outlives everybody"));
    }

    /// <summary>
    /// Compares the deck with the most life with the one with the least, using each card once. With
    /// decks of 2 and lives 1, 2, 3 and 5, they have 8 and 3; 8 is more than 2 times 3, so the
    /// level is excessive. If there are no more cards than a deck holds, both sums cover the same
    /// cards and the level passes.
    /// </summary>
    private static bool OutlivesEverybody(IEnumerable<CardLevelExcelEntity> cards)
    {
        List<int> lives = [.. cards.Select(static card => card.providedHP).Order()];
        var size = GameDefinitions.Instance.MAX_CARD_DECK;
        return lives.TakeLast(size).Sum() > MostTimesTheLife * lives.Take(size).Sum();
    }
}
