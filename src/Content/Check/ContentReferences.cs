/*
 * Checks that the cells of the card, character, battle, wonder, arena, computer player and chest
 * tables name rows, classes, maps and sprites that exist. Check hands one ReferenceChecker to a
 * private method per topic, which passes lambdas to Each. Each runs them at once, row by row, and
 * notes the place of the row, so that a fault points to its line. An exception in a lambda becomes
 * a fault of that row and skips the rest of its checks. Nothing is kept here: the checker gathers
 * the faults, and no topic builds on another, so their order only sets the order of the faults.
 */
namespace ZarnGame;

/// <summary>What the rows of each table name: other rows, maps and sprites.</summary>
internal static class ContentReferences
{
    public static void Check(ReferenceChecker check)
    {
        Cards(check);
        Characters(check);
        Battles(check);
        Wonders(check);
        Arenas(check);
        ComputerPlayers(check);
        Chests(check);
    }

    /// <summary>
    /// Ends with a slash because Sprite joins folder and name as they are. Cards, character models,
    /// blesses and NPCs share this folder.
    /// </summary>
    private const string CardPictures = "Sprite/CardUISprite/";

    private static void Cards(ReferenceChecker check)
    {
        check.Each<BaseCardExcelEntity>(card =>
        {
            check.Sprite(CardPictures, card.imageName);
            check.Require(card.DamageIndex is >= 0 and < 6, "DamageIndex is the place of one of the six parameters, from 0");
            check.Require(card.distanceRule is not (EDistanceRule.NearestWonder or EDistanceRule.FarestWonder or EDistanceRule.FarestSelfOfNeturalWonder),
                $"{card.distanceRule} describes a reach and is none");
            // CARD_PARAMETER_NO_USE is dropped before the lookup, so a list may hold it without a
            // row of that name. Every other name needs one, unless it is empty.
            check.Rows<AttrNameExtendExcelEntity>(
                card.paramNameListNoLocalization.Where(name => name != GameDefinitions.Instance.CARD_PARAMETER_NO_USE));
            // Fails only when both hold: a card of rarity other passes as long as its functional
            // type is not Normal.
            check.Require(card is not { rarityType: CardRarityType.other, functionalType: ECardFunctionalType.Normal },
                "chests would give this card, which has no rarity");
            // A skill card may derive from either base. Cards of other types need an
            // AbstractZarnCardBase, and a NotEnable card needs no class. An abstract class fails
            // in both checks, as the rules could not make an object of it.
            if (card.functionalType == ECardFunctionalType.ActiveOrPassiveSkill)
                check.Class(card.cardFunctionID, typeof(CharacterActiveSkillCardBase), typeof(CharacterPassiveBuffBase));
            else if (card.functionalType != ECardFunctionalType.NotEnable) check.Class<AbstractZarnCardBase>(card.cardFunctionID);
            // The ID is the prefix joined to the target type as text, so a target type that an
            // enabled card starts to use needs its own Target_ row.
            if (card.functionalType != ECardFunctionalType.NotEnable)
                check.Row<CardRuleExcelEntity>($"Target_{card.targetType}");
        });
        check.Each<AttrNameExtendExcelEntity>(parameter => check.Sprite("Sprite/AttrIcon/", parameter.iconName));
        // Row never finds card 0, even if the card table has one, so a level whose cardID cell was
        // left empty is reported instead of passing as a level of that card.
        check.Each<CardLevelExcelEntity>(level => check.Row<BaseCardExcelEntity>(level.cardID));
        check.Each<CardRuleExcelEntity>(rule => check.Sprite("Sprite/CardInfoIcon/", rule.pic));
        check.Each<BuffExcelEntity>(buff =>
        {
            check.Row<BuffIconExcelEntity>(buff.buffIconId);
            check.Sprite("Sprite/Buff/", buff.iconName);
        });
        check.Each<BuffIconExcelEntity>(icon =>
        {
            // The parameter is taken as a sprite name only for ConstImage. For other icon types it
            // goes unchecked, since it need not name a picture there.
            if (icon.botIconType == EBuffIconType.ConstImage) check.Sprite("Sprite/Buff/", icon.botIconStringParam);
            if (icon.topIconType == EBuffIconType.ConstImage) check.Sprite("Sprite/Buff/", icon.topIconStringParam);
        });
        check.Each<SpecialGeneralBuffExcelEntity>(buff =>
        {
            check.Rows<BaseCardExcelEntity>(buff.cardWhiteList);
            check.Row<BuffIconExcelEntity>(buff.buffIconId);
        });
        check.Each<SpeicalBuffGroupExcelEntity>(member => check.Row<SpecialGeneralBuffExcelEntity>(member.buffId));
        check.Each<CardRecommendExcelEntity>(pair =>
        {
            // Both IDs are looked up in the card table, because a character is a card as well.
            check.Row<BaseCardExcelEntity>(pair.characterId);
            check.Row<BaseCardExcelEntity>(pair.cardId);
        });
        check.Each<CardExpertPointExcelEntity>(step =>
        {
            check.Row<BaseCardExcelEntity>(step.cardID);
            check.Row<RewardContentExcelEntity>(step.rewardID);
        });
    }

    private static void Characters(ReferenceChecker check)
    {
        check.Each<CharCardLevelExcelEntity>(level =>
        {
            check.Row<BaseCardExcelEntity>(level.charCardId);
            // Levels are found by skill and level joined with an underscore: skill 12 at level 3
            // needs the row 12_3. The joined text is never empty, so the pass that Row gives an
            // empty ID does not apply, and a character level without a skill is reported.
            check.Row<CardLevelExcelEntity>($"{level.ActiveSkillID}_{level.ActiveSkillLv}");
            check.Row<CardLevelExcelEntity>($"{level.PassiveSkillID}_{level.PassiveSkillLv}");
            check.Row<RewardContentExcelEntity>(level.rewardContentID);
        });
        check.Each<CharCardExtendExcelEntity>(character =>
        {
            check.Row<BaseCardExcelEntity>(character.id);
            check.Sprite("Sprite/Skills/Active/", character.activeSkillIconName);
            check.Sprite("Sprite/Skills/Passive/", character.passiveSkillIconName);
            // The suffix is part of the sprite's name: portraitName knight needs knight01. It also
            // keeps the name from being empty, so a missing portraitName is looked up as 01
            // instead of being skipped.
            check.Sprite("Sprite/PortraitForCharCard/", $"{character.portraitName}01");
        });
        check.Each<CharacterModelExcelEntity>(model =>
        {
            // A model points to the character's extension row and not straight to the card. That
            // row's own check above leads on to the card.
            check.Row<CharCardExtendExcelEntity>(model.charCardID);
            check.Sprite("Sprite/roleToken/", model.smallTokenImageName);
            check.Sprite(CardPictures, model.wholeCharImageName);
            check.Sprite("Sprite/VsChar/", model.vsIconName);
        });
        check.Each<ProfilePhotoExcelEntity>(photo =>
        {
            check.Sprite("Sprite/PortraitForPlayerProfile/", photo.ImageFileName);
            check.Sprite("Sprite/PortraitForSizeM/", photo.MImageFileName);
        });
    }

    private static void Battles(ReferenceChecker check)
    {
        check.Each<BlessExcelEntity>(bless =>
        {
            check.Sprite(CardPictures, bless.blessIcon);
            check.Class<BlessBase>(bless.blessClassName);
        });
        check.Each<BattleStartRuleExcelEntity>(rule => check.Rows<BlessExcelEntity>(rule.strRuleParams));
        // These are IDs of arena settings, not names of map files. Arenas follows each setting to
        // its map.
        check.Each<GameModeExcelEntity>(mode => check.Rows<ArenaSettingExcelEntity>(mode.mapIds));
        check.Each<MapSlotExcelEntity>(slot =>
        {
            check.Sprite("Sprite/Slot/", slot.iconName);
            // A name without a dot is looked up in the ZarnGame namespace; one with a dot must be
            // the full name.
            check.Class<MapSlotEffectBase>(slot.slotEffect);
        });
        check.Each<DiceStatusExcelEntity>(status => check.Sprite("Sprite/Dice/", status.iconName));
        check.Each<CustomDiceExcelEntity>(dice => check.Sprite("Sprite/DiceSkinIcon/", dice.DiceIconImage));
        check.Each<NPCExcelEntity>(npc =>
        {
            check.Row<BaseCardExcelEntity>(npc.cardID);
            check.Class<NPCBase>(npc.npcClassName);
            check.Sprite(CardPictures, npc.iconName);
        });
        check.Each<GodAppearanceContentExcelEntity>(god =>
        {
            check.Row<GodAppearanceMainExcelEntity>(god.mainId);
            check.Row<BaseCardExcelEntity>(god.cardId);
        });
    }

    private static void Wonders(ReferenceChecker check)
    {
        check.Each<WonderExcelEntity>(wonder => check.Sprite("Sprite/Wonder/", wonder.iconName));
        check.Each<WonderLevelExcelEntity>(level => check.Row<WonderExcelEntity>(level.wonderID));
        check.Each<WonderPowerExcelEntity>(power => check.Row<WonderExcelEntity>(power.wonderID));
        check.Each<WonderSkinExcelEntity>(skin =>
        {
            check.Row<WonderExcelEntity>(skin.wonderType);
            check.Sprite("Sprite/WonderSkinIcon/", skin.iconImage);
        });
        check.Each<WonderSkinPrefabExcelEntity>(look =>
        {
            // A look leads to its skin and the skin to its wonder, so a broken link is reported at
            // the row that holds it.
            check.Row<WonderSkinExcelEntity>(look.wonderSkinId);
            check.Sprite("Sprite/WonderInBattle/", look.imageName);
        });
    }

    private static void Arenas(ReferenceChecker check)
    {
        check.Each<ArenaExcelEntity>(arena =>
        {
            check.Rows<ArenaSettingExcelEntity>(arena.mapIds);
            check.Row<MailTemplateExcelEntity>(arena.enterRankReward);
            check.Require(arena.slotCardLevel.Count == 3, "slotCardLevel holds the levels of normal, rare and epic cards");
        });
        check.Each<ArenaSettingExcelEntity>(setting =>
        {
            // Unlike Row and Sprite, Map does not excuse an empty name, so every setting must name
            // a map.
            check.Map(setting.mapFileName);
            check.Sprite("Sprite/BattleBG/", setting.bgName);
        });
        check.Each<PlayerLevelUpExcelEntity>(level =>
            check.Require(level.slotCardLevel.Count == 3, "slotCardLevel holds the levels of normal, rare and epic cards"));
    }

    private static void ComputerPlayers(ReferenceChecker check)
    {
        check.Each<AI_PersonalityExcelEntity>(player =>
        {
            // Value compares a member other than the row's ID, because several rows make up one
            // deck or one set of weights. One matching row is enough, and an empty text passes.
            check.Value<AI_UsingDeckExcelEntity>(deck => deck.DeckID, player.usingDeckID);
            check.Value<AI_SlotWeightExcelEntity>(weight => weight.slotWeightID, player.slotWeightID);
            check.Value<AI_ClassExcelEntity>(row => row.id, player.classExcelID);
        });
        check.Each<AI_UsingDeckExcelEntity>(card => check.Row<BaseCardExcelEntity>(card.CardID));
        // A combo is one text of card IDs joined by hyphens: 12-7-30 checks the cards 12, 7 and
        // 30. Spaces are not trimmed, so a blank beside a hyphen makes the ID unknown.
        check.Each<AI_ComboListExcelEntity>(combo => check.Rows<BaseCardExcelEntity>(combo.Combo.Split('-')));
        check.Each<AI_SlotWeightExcelEntity>(weight => check.Row<MapSlotExcelEntity>(weight.slotType));
        check.Each<AI_NewbieUseCardExcelEntity>(card => check.Row<BaseCardExcelEntity>(card.cardId));
        check.Each<AI_ClassExcelEntity>(row =>
        {
            check.Class<AbstractAIDecisionMakerBaseClass>(row.className);
            // What stringParam means depends on the class. It is the ID of a rule set only for
            // RuleBaseAI, so it is not looked up for the others.
            if (row.className == typeof(RuleBaseAI).FullName) check.Row<AI_RuleBaseExcelEntity>(row.stringParam);
        });
        check.Each<AI_RuleBaseExcelEntity>(rules => check.Value<AI_RuleBaseActLimitExcelEntity>(limit => limit.actLimitId, rules.actLimit));
        // Each detail row ties a rule set to the states it asks for and to one action; all three
        // must exist.
        check.Each<AI_RuleBaseDetailExcelEntity>(rule =>
        {
            check.Row<AI_RuleBaseExcelEntity>(rule.ruleBaseAIId);
            check.Rows<AI_RuleBaseStateExcelEntity>(rule.state);
            check.Row<AI_RuleBaseActionExcelEntity>(rule.action);
        });
        check.Each<AI_RuleBaseActionExcelEntity>(action =>
        {
            // strParam1 is a newbie ID or a combo name, depending on the action type. Both are
            // shared by several rows, hence Value and not Row. Other action types may use the
            // parameter freely.
            if (action.actionType == EAIRuleBaseActionType.Newbie) check.Value<AI_NewbieUseCardExcelEntity>(card => card.newbieId, action.strParam1);
            if (action.actionType == EAIRuleBaseActionType.Combo) check.Value<AI_RuleBaseComboExcelEntity>(step => step.comboName, action.strParam1);
        });
        check.Each<AI_RuleBaseComboExcelEntity>(step => check.Row<BaseCardExcelEntity>(step.cardId));
        check.Each<AI_PuzzleExcelEntity>(puzzle => check.Row<AI_PersonalityExcelEntity>(puzzle.personalityID));
    }

    private static void Chests(ReferenceChecker check)
    {
        const string Pictures = "Sprite/ChestSprite/";
        check.Each<ChestMainExcelEntity>(chest =>
        {
            check.Sprite(Pictures, chest.closeImageName);
            check.Sprite(Pictures, chest.openImageName);
        });
        check.Each<ChestInfoExcelEntity>(content =>
        {
            check.Row<ChestMainExcelEntity>(content.chestType);
            check.Row<FortuneChestParamExcelEntity>(content.fortuneChestParamId);
        });
        check.Each<ChestSlotExcelEntity>(slot => check.Row<ChestMainExcelEntity>(slot.chestType));
        check.Each<ChestDescriptionExcelEntity>(text => check.Row<ChestMainExcelEntity>(text.chestType));
        check.Each<ChestCycleExcelEntity>(place => check.Row<ChestMainExcelEntity>(place.chestTypeName));
        // An empty chestType passes, so a reward may come without a chest.
        check.Each<RewardContentExcelEntity>(reward => check.Row<ChestMainExcelEntity>(reward.chestType));
    }
}
