namespace ZarnGame.Content;

internal sealed class BattleReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<BlessExcelEntity>(bless =>
        {
            check.Sprite(CardReferences.Pictures, bless.blessIcon);
            check.Class<BlessBase>(bless.blessClassName);
        });
        check.Each<BattleStartRuleExcelEntity>(rule => check.Rows<BlessExcelEntity>(rule.strRuleParams));
        check.Each<GameModeExcelEntity>(mode => check.Rows<ArenaSettingExcelEntity>(mode.mapIds));
        check.Each<MapSlotExcelEntity>(slot =>
        {
            check.Sprite("Sprite/Slot/", slot.iconName);
            check.Class<MapSlotEffectBase>(slot.slotEffect);
        });
        check.Each<DiceStatusExcelEntity>(status => check.Sprite("Sprite/Dice/", status.iconName));
        check.Each<CustomDiceExcelEntity>(dice => check.Sprite("Sprite/DiceSkinIcon/", dice.DiceIconImage));
        check.Each<NPCExcelEntity>(npc =>
        {
            check.Row<BaseCardExcelEntity>(npc.cardID);
            check.Class<NPCBase>(npc.npcClassName);
            check.Sprite(CardReferences.Pictures, npc.iconName);
        });
        check.Each<GodAppearanceContentExcelEntity>(god =>
        {
            check.Row<GodAppearanceMainExcelEntity>(god.mainId);
            check.Row<BaseCardExcelEntity>(god.cardId);
        });
    }
}
