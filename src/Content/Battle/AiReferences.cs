namespace ZarnGame.Content;

internal sealed class AiReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<AI_PersonalityExcelEntity>(player =>
        {
            check.Value<AI_UsingDeckExcelEntity>(deck => deck.DeckID, player.usingDeckID);
            check.Value<AI_SlotWeightExcelEntity>(weight => weight.slotWeightID, player.slotWeightID);
            // Without one, the usual opponent would play in their place.
            check.Rows<AI_ClassExcelEntity>(Enum.GetNames<EAICardUsageLimit>().Select(limit => $"{player.classExcelID}_{limit}"));
        });
        check.Each<AI_UsingDeckExcelEntity>(card => check.Row<BaseCardExcelEntity>(card.CardID));
        check.Each<AI_ComboListExcelEntity>(combo => check.Rows<BaseCardExcelEntity>(combo.Combo.Split('-')));
        check.Each<AI_SlotWeightExcelEntity>(weight => check.Row<MapSlotExcelEntity>(weight.slotType));
        check.Each<AI_NewbieUseCardExcelEntity>(card => check.Row<BaseCardExcelEntity>(card.cardId));
        check.Each<AI_ClassExcelEntity>(row =>
        {
            check.Class<AbstractAIDecisionMakerBaseClass>(row.className);
            if (row.className == typeof(RuleBaseAI).FullName) check.Row<AI_RuleBaseExcelEntity>(row.stringParam);
        });
        check.Each<AI_RuleBaseExcelEntity>(rules => check.Value<AI_RuleBaseActLimitExcelEntity>(limit => limit.actLimitId, rules.actLimit));
        check.Each<AI_RuleBaseDetailExcelEntity>(rule =>
        {
            check.Row<AI_RuleBaseExcelEntity>(rule.ruleBaseAIId);
            check.Rows<AI_RuleBaseStateExcelEntity>(rule.state);
            check.Row<AI_RuleBaseActionExcelEntity>(rule.action);
        });
        check.Each<AI_RuleBaseActionExcelEntity>(action =>
        {
            if (action.actionType == EAIRuleBaseActionType.Newbie) check.Value<AI_NewbieUseCardExcelEntity>(card => card.newbieId, action.strParam1);
            if (action.actionType == EAIRuleBaseActionType.Combo) check.Value<AI_RuleBaseComboExcelEntity>(step => step.comboName, action.strParam1);
        });
        check.Each<AI_RuleBaseComboExcelEntity>(step => check.Row<BaseCardExcelEntity>(step.cardId));
        check.Each<AI_PuzzleExcelEntity>(puzzle => check.Row<AI_PersonalityExcelEntity>(puzzle.personalityID));
    }
}
