/*
 * Checks the tables that set up a battle: game modes, slots, dice, NPCs, blessings and the rules
 * at its start. Rows are looked up by id, pictures by folder and name, and effects as classes of
 * the expected base. Blessings and start rules need more, since their parameters change meaning
 * with the class or rule, and a start rule also has to agree with the table of payments.
 */
namespace ZarnGame.Content;

internal sealed class BattleReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        CheckBlessings(check);
        check.Each<GameModeExcelEntity>(mode =>
        {
            if (mode.timeRuleClassName != "") check.Class<BattleSetting_TurnTimeBase>(mode.timeRuleClassName);
            check.Rows<ArenaSettingExcelEntity>(mode.mapIds);
        });
        check.Each<MapSlotExcelEntity>(slot =>
        {
            check.Sprite("Sprite/Slot/", slot.iconName);
            check.Sprite("Texture/Tile/", slot.textureName);
            check.Sprite("Texture/Tile/Middle/", slot.middleTextureName);
            check.Class<MapSlotEffectBase>(slot.slotEffect);
        });
        // Names in braces are placeholders and no files, so they are taken out before the lookup.
        check.Each<CutInExcelEntity>(cutIn => check.Sprite(
            "Sprite/Buff/", new[] { cutIn.leftIconName, cutIn.rightIconName }.Except(["{caster}", "{receiver}", "{owner}", "{name}", "{none}"])));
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

    private static void CheckBlessings(ReferenceChecker check)
    {
        check.Each<BlessExcelEntity>(bless =>
        {
            check.Sprite(CardReferences.Pictures, bless.blessIcon);
            check.Class<BlessBase>(bless.blessClassName);
            // The id of a level row is an id and a level joined: parameters 12 and 3 give 12_3.
            var leveled = $"{bless.blessParam0}_{bless.blessParam1}";
            switch (bless.blessClassName)
            {
                case nameof(ManaOffsetBless): check.Row<BuffExcelEntity>(bless.blessParam0); break;
                case nameof(StartWonderBless): check.Row<WonderExcelEntity>(bless.blessParam1); break;
                case nameof(PlayerPassiveBless): check.Row<CharCardLevelExcelEntity>(leveled); break;
                case nameof(GainSelfSlotCardBless) or nameof(SelfUseCardBless) or nameof(UseCardToEnemyBless): check.Row<CardLevelExcelEntity>(leveled); break;
            }
            // Whatever the class, a parameter that begins with a letter passes as a name, and an
            // empty one as unused; the others, such as -2, have to be numbers.
            foreach (var number in bless.BlessParams.Where(static param => param != "" && !char.IsLetter(param[0]))) check.Number(number);
        });
        Dictionary<(string Payment, int From), int> steps = [];
        check.Each<IntervalPaymentExcelEntity>(step => steps.TryAdd((step.paymentId, step.fromValue), step.toValue));
        check.Each<BattleStartRuleExcelEntity>(rule =>
        {
            check.Rows<BlessExcelEntity>(rule.strRuleParams);
            if (rule.speicalRule != EBattleStartRuleType.BlessSelection) return;
            // An empty list gives 0 here, which the check for at least one blessing reports.
            var count = rule.intRuleParams.FirstOrDefault();
            var most = rule.intRuleParams.LastOrDefault();
            check.Require(count > 0, "players choose among at least one blessing");
            // Unless the blessings are duplicated, the two players need a set each: with up to 3
            // to choose from, that makes 6 instead of 3.
            var players = rule.secondRule == EBattleStartSecondRuleType.DuplicateForPlayers ? 1 : 2;
            check.Require(rule.strRuleParams.Count >= players * most, $"it needs {players * most} blessings, or players are offered none");
            // With a payment, the loop climbs from the first count to the last: rows 1 to 2 and 2
            // to 3 lead from 1 to 3. It stops at a gap, at a step past the last count and at one
            // that doesn't rise, so it ends on circular rows too.
            if (rule.periodPaymentId == "") return;
            while (steps.TryGetValue((rule.periodPaymentId, count), out var next) && count < next && next <= most) count = next;
            check.Require(count == most, $"IntervalPaymentExcelEntity has no rows of {rule.periodPaymentId} from {count} to {most}");
        });
    }
}
