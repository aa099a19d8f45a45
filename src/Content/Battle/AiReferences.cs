/*
 * Checks that the tables behind the computer's opponents fit together: decks, personalities,
 * decision makers, their rules and puzzles. Several links are checked from both ends, so that a
 * missing target is reported as well as a row that nothing leads to. Where a column changes its
 * meaning with the row's type, the type decides what it is checked against.
 */
namespace ZarnGame.Content;

internal sealed class AiReferences : IContentReferences
{
    /// <summary>
    /// The CardOrder that marks the hero's card in a deck.
    /// </summary>
    private const int HeroPlace = -1;

    public void Check(ReferenceChecker check)
    {
        HashSet<(string Deck, int Place)> places = [];
        check.Each<AI_UsingDeckExcelEntity>(card =>
        {
            check.Row<BaseCardExcelEntity>(card.CardID);
            check.Value<AI_PersonalityExcelEntity>(static player => player.usingDeckID, card.DeckID);
            // Add is false for a pair that is already there: of two cards at place 3 of one deck,
            // the second is reported.
            check.Require(places.Add((card.DeckID, card.CardOrder)), "a deck has one card in each place");
        });
        check.Each<AI_PersonalityExcelEntity>(player =>
        {
            // Deck and place are joined into one text so that both have to match in the same row;
            // for deck D the text is "D in place -1".
            check.Value<AI_UsingDeckExcelEntity>(static card => $"{card.DeckID} in place {card.CardOrder}", $"{player.usingDeckID} in place {HeroPlace}");
            check.Value<AI_SlotWeightExcelEntity>(weight => weight.slotWeightID, player.slotWeightID);
            // Without one, the usual opponent would play in their place.
            check.Rows<AI_ClassExcelEntity>(Enum.GetNames<EAICardUsageLimit>().Select(limit => $"{player.classExcelID}_{limit}"));
        });
        check.Each<AI_ComboListExcelEntity>(combo =>
        {
            check.Value<AI_UsingDeckExcelEntity>(static card => card.DeckID, combo.DeckID);
            // A combo is card ids joined by hyphens: 12-34 needs the cards 12 and 34.
            check.Rows<BaseCardExcelEntity>(combo.Combo.Split('-').Select(CellConverter.StringToInt));
        });
        check.Each<AI_NameExcelEntity>(name => check.Require(Localizer.Languages.Contains(name.belongLanguage), "belongLanguage is a language's code"));
        check.Each<AI_SlotWeightExcelEntity>(weight => check.Row<MapSlotExcelEntity>(weight.slotType));
        check.Each<AI_ClassExcelEntity>(row =>
        {
            check.Class<AbstractAIDecisionMakerBaseClass>(row.className);
            // stringParam names a set of rules just for RuleBaseAI; className is compared with the
            // full name, namespace included.
            if (row.className == typeof(RuleBaseAI).FullName) check.Row<AI_RuleBaseExcelEntity>(row.stringParam);
        });
        CheckRules(check);
        check.Each<AI_PuzzleExcelEntity>(puzzle =>
        {
            check.Row<AI_PersonalityExcelEntity>(puzzle.personalityID);
            check.Value<AI_PuzzleActionExcelEntity>(static action => action.puzzleID, puzzle.puzzleID);
        });
        check.Each<AI_PuzzleActionExcelEntity>(action => check.Value<AI_PuzzleExcelEntity>(static puzzle => puzzle.puzzleID, action.puzzleID));
    }

    private static void CheckRules(ReferenceChecker check)
    {
        // This and the next line are the two directions of one link: rules need their limit to
        // exist, and a limit needs rules that use it.
        check.Each<AI_RuleBaseExcelEntity>(rules => check.Value<AI_RuleBaseActLimitExcelEntity>(static limit => limit.actLimitId, rules.actLimit));
        check.Each<AI_RuleBaseActLimitExcelEntity>(limit => check.Value<AI_RuleBaseExcelEntity>(static rules => rules.actLimit, limit.actLimitId));
        check.Each<AI_RuleBaseDetailExcelEntity>(rule =>
        {
            check.Row<AI_RuleBaseExcelEntity>(rule.ruleBaseAIId);
            check.Rows<AI_RuleBaseStateExcelEntity>(rule.state);
            check.Row<AI_RuleBaseActionExcelEntity>(rule.action);
        });
        check.Each<AI_RuleBaseStateExcelEntity>(state =>
        {
            // stateType decides what the parameters hold: a card id, a slot effect's class or an
            // NPC type. For the other types they are left unchecked.
            if (state.stateType is EAIRuleBaseStateType.HandsHasX or EAIRuleBaseStateType.EnemyHandsHasX) check.Row<BaseCardExcelEntity>(state.intParam);
            if (state.stateType == EAIRuleBaseStateType.EnemyHasXSlotInFrontY) check.Class<MapSlotEffectBase>(state.strParam1);
            if (state.stateType is EAIRuleBaseStateType.BetweenFrontXHasNPCY or EAIRuleBaseStateType.EnemyBetweenFrontXHasNPCY)
                check.Member<ENPCType>(state.strParam1);
        });
        check.Each<AI_RuleBaseActionExcelEntity>(action =>
        {
            // strParam1 is a key into another table for Newbie and Combo, but the name of an enum
            // member for ActiveSkill.
            if (action.actionType == EAIRuleBaseActionType.Newbie) check.Value<AI_NewbieUseCardExcelEntity>(static card => card.newbieId, action.strParam1);
            if (action.actionType == EAIRuleBaseActionType.Combo) check.Value<AI_RuleBaseComboExcelEntity>(static step => step.comboName, action.strParam1);
            if (action.actionType == EAIRuleBaseActionType.ActiveSkill) check.Member<EPuzzleAIUseCardType>(action.strParam1);
        });
        check.Each<AI_NewbieUseCardExcelEntity>(card =>
        {
            check.Row<BaseCardExcelEntity>(card.cardId);
            check.Value<AI_RuleBaseActionExcelEntity>(static action => action.strParam1, card.newbieId);
            CheckTarget(check, card.useCardType, card.useCardParam);
        });
        check.Each<AI_RuleBaseComboExcelEntity>(step =>
        {
            check.Row<BaseCardExcelEntity>(step.cardId);
            check.Value<AI_RuleBaseActionExcelEntity>(static action => action.strParam1, step.comboName);
            CheckTarget(check, step.useCardType, step.useCardParam);
        });
    }

    /// <summary>
    /// The target decides how param is read: as a number for the forward and rear targets, as a
    /// slot effect's class for the AssignSlot ones. Other targets accept any text.
    /// </summary>
    private static void CheckTarget(ReferenceChecker check, EPuzzleAIUseCardType target, string param)
    {
        switch (target)
        {
            case EPuzzleAIUseCardType.SelfForwardNSlot or EPuzzleAIUseCardType.EnemyForwardNSlot:
            case EPuzzleAIUseCardType.SelfRearNSlot or EPuzzleAIUseCardType.EnemyRearNSlot:
                check.Number(param);
                break;
            case EPuzzleAIUseCardType.SelfFutureStay_AssignSlot or EPuzzleAIUseCardType.EnemyFutureStay_AssignSlot:
                check.Class<MapSlotEffectBase>(param);
                break;
        }
    }
}
