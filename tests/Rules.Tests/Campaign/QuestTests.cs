/*
 * Tests the quests of a campaign battle, which count progress from the display actions fed to
 * them, and the two managers that pass actions on to quests. The small helpers at the end build
 * actions that are never executed; the quests only look at their fields. Most cases feed one quest
 * directly, while the manager tests first put a campaign with two quests into the tables.
 */
namespace ZarnGame;

public sealed class QuestTests
{
    private const int Own = 0;
    private const int Rival = 1;

    /// <summary>
    /// Each entry holds a live quest that keeps its progress and is shared through the static
    /// field, so a case may be run just once; a second run would go on from the first one's count.
    /// The quests require 10, which matters where a turn's damage is kept: 6 is dropped at the next
    /// turn start, while 11 has reached the goal and stays.
    /// </summary>
    private static readonly Dictionary<string, (InCampaignQuestBase Quest, DisplayActionBase[] Actions, int Progress)> Cases = new()
    {
        ["a named hand card"] = (Quest<UseHandCard_InCampaignQuest>("7"), [Play(7), Play(8), Play(7, fromHand: false), Play(7, Rival)], 1),
        ["any slot card"] = (Quest<UseSlotCard_InCampaignQuest>("-1"), [Play(7), Play(8, fromHand: false), Play(9, fromHand: false)], 2),
        ["a type listed twice"] = (Quest<PlayerTriggerNPC_InCampaignQuest>("Banana:Banana:Nonsense"), [Slip(Own), Slip(Rival)], 2),
        ["no known type means all"] = (Quest<EnemyTriggerNPC_InCampaignQuest>("Nonsense"), [Slip(Own), Slip(Rival)], 1),
        ["damage to others only"] = (Quest<DealDamage_InCampaignQuest>("", "dealDamageValue"), [Hit(6), Hit(4, to: Own), Hit(3, by: Rival), TurnStart()], 6),
        ["hits of a source"] = (Quest<DealDamage_InCampaignQuest>("Bomb"), [Hit(6), Hit(0), Hit(6, source: EDamageSourceType.Missile)], 1),
        ["a turn's damage starts anew"] = (Quest<DealDamage_InCampaignQuest>("", "dealDamageValue", "TRUE"), [Hit(6), TurnStart(), Hit(5)], 5),
        ["a turn's damage stays once reached"] = (Quest<DealDamage_InCampaignQuest>("", "dealDamageValue", "true"), [Hit(11), TurnStart()], 11),
        ["one combo a card"] = (Quest<MissileBombCombo_InCampaignQuest>("2"), [Play(1), Draw(), Blast(), Blast(), Blast(), Blast()], 1),
        ["a throw ends the combo"] = (Quest<MissileBombCombo_InCampaignQuest>("2"), [Play(1), Blast(), Throw(), Blast(), Play(1), Blast(), Sweep()], 0),
        ["any removal clears"] = (Quest<ClearNPC_InCampaignQuest>("2"), [Sweep(), Play(1), Draw(), Blast(), Play(1, Rival), Sweep()], 1),
        ["removals add up"] = (Quest<ClearNPC_Accumulation_InCampaignQuest>("Banana"),
            [Play(1), Draw(), Sweep(), Sweep(), Throw(), Sweep(), Play(1), Blast()], 2),
        ["a stop of the rival"] = (Quest<EnemyStayOnSlot_InCampaignQuest>(nameof(MapSlotEffect_Add30Mana)), [Stay(Own), Stay(Rival)], 1),
        ["a buff by its class"] = (Quest<GetBuff_InCampaignQuest>(nameof(HelmetBuff)),
            [Buff(new WallBuff(1, 1, default, Own)), Buff(new HelmetBuff(1))], 1),
        ["one half of the chest"] = (Quest<PassChestSlot_InCampaignQuest>("ChestLeft"),
            [Pass(MapSlotChestType.ChestLeft), Pass(MapSlotChestType.ChestRight)], 1),
        ["hits after the barrier and the stop"] = (Quest<TutorialStayOnGloveSlot3_InCampaignQuest>(nameof(MapSlotEffect_Add30Mana), "Banana"),
            [Throw(), Stay(Own), Hit(1), Sweep(), Hit(1), Stay(Own), Hit(1), TurnStart(), Hit(1)], 1),
        ["another's win"] = (Quest<WinBattle_InCampaignQuest>(), [new GameOverDA(Rival, false, false, false)], 0),
    };

    /// <summary>
    /// Only the names go to the theory, as strings that the runner can list and show; the quests
    /// and actions are looked up in the test.
    /// </summary>
    public static TheoryData<string> CaseNames => [.. Cases.Keys];

    [Theory]
    [MemberData(nameof(CaseNames))]
    public void AQuestCounts(string name)
    {
        // In the case of one combo a card, the second blast after the card completes the two asked
        // for and gives 1; the two blasts after that belong to the same card and add nothing.
        var (quest, actions, progress) = Cases[name];
        Array.ForEach(actions, quest.HandleDisplayAction);
        Assert.Equal(progress, quest.progress);
    }

    [Fact]
    public void AQuestToAvoidSomethingIsPassedUntilItsLimit()
    {
        var quest = Quest<PlayerDodgeDamageSource_InCampaignQuest>("Bomb", "dealDamageValue");
        quest.HandleDisplayAction(Hit(9, to: Own, by: Rival));
        Assert.Equal(EBattleCampaignState.Success, quest.IsPassCampaignQuest());
        // The damage limit is 10: 9 still passes, and 9 + 1 reaches it and fails. The last hit is
        // the player's own, so damage by his own bomb counts too.
        quest.HandleDisplayAction(Hit(1, to: Own));
        Assert.Equal(EBattleCampaignState.Fail, quest.IsPassCampaignQuest());
    }

    [Fact]
    public void TheTopBarWorksThroughItsQuestsInOrderAlsoAfterAResume()
    {
        UseLesson();
        var manager = new BattleCampaignManager();
        manager.SetCampaignData("Lesson", Own);

        // Nothing counts yet: turn 1 lies before missionStartTurn 2, and in turn 2 card 2 belongs
        // to the second quest while only the first is active.
        manager.HandleDisplayAction(InTurn(1, Play(1)));
        manager.HandleDisplayAction(InTurn(2, Play(2)));
        Assert.Equal([0, 0], manager.subQuests.Select(static quest => quest.progress));

        var nested = InTurn(2, Throw());
        nested.subActions.Add(Throw());
        // Card 1 is played two levels below the action handed over, and this manager must still
        // find it for the first quest.
        nested.subActions[0].subActions.Add(Play(1));
        manager.HandleDisplayAction(nested);
        // The finished quest is not yet seen by the UI side, which has had no actions of its own;
        // hence -1.
        Assert.Equal((-1, false), (manager.GetLastUIFinishedMissionIndex(), manager.IsPassCampaignQuest()));

        // The UI side takes over the progress made so far, as after a resume. Without this copy it
        // would still wait for card 1, and the next card would not finish index 1.
        manager.CopyQuestDataForUI();
        manager.HandleDisplayActionForUI(InTurn(2, Play(2)));
        Assert.Equal((1, false), (manager.GetLastUIFinishedMissionIndex(), manager.IsPassCampaignQuest()));
        // The UI's action left the real quests alone, so the same play has to be fed to them as
        // well before the campaign is passed.
        manager.HandleDisplayAction(InTurn(2, Play(2)));
        Assert.True(manager.IsPassCampaignQuest());
    }

    [Fact]
    public void TheMedalManagerFeedsAllQuestsFromTheStartButOnlyOneLevelDeep()
    {
        UseLesson();
        var manager = new BattleMedalManager();
        manager.SetCampaignData("Lesson", Own);
        var action = Throw();
        // Card 2 lies one level down and counts, although the first quest is unfinished; card 1
        // lies two levels down and does not.
        action.subActions.Add(Play(2));
        action.subActions[0].subActions.Add(Play(1));

        manager.HandleDisplayAction(action);

        Assert.Equal([0, 1], manager.subQuests.Select(static quest => quest.progress));
    }

    private static void UseLesson()
    {
        const EMissionRuleType Rule = EMissionRuleType.UseHandCard_InCampaignQuest;
        Tables.Use(Row("One", Rule, required: 1, "1"), Row("Two", Rule, required: 1, "2"));
        // "Unknown" has no mission row and is left out, so the managers hold two quests, with
        // indexes 0 and 1.
        Tables.Use(new CampaignExcelEntity
        {
            id = "Lesson", SubMissionID = ["One", "Unknown", "Two"], missionStartTurn = 2, simultaneousMissionCount = 1,
            missionShownType = EMissionShownType.TopMissionPanel,
        });
    }

    private static MissionExcelEntity Row(string id, EMissionRuleType rule, int required, string second, string third = "", string fourth = "") => new()
    {
        id = id, missionType = EMissionType.BattleCampaign, ruleType = rule, baseRequireProgress = required, isEnable = true,
        secondParam = second, thirdParam = third, fourthParam = fourth,
    };

    /// <summary>
    /// T gives only its name, which must also be a member of EMissionRuleType, or Enum.Parse
    /// throws. Make then picks the quest class from that rule.
    /// </summary>
    private static InCampaignQuestBase Quest<T>(string second = "", string third = "", string fourth = "") =>
        InCampaignQuestBase.Make(Row("Quest", Enum.Parse<EMissionRuleType>(typeof(T).Name), required: 10, second, third, fourth), Own)!;

    private static DisplayActionBase InTurn(int turn, DisplayActionBase action)
    {
        // Sets the turn on the action passed in and returns that same object.
        action.turn = turn;
        return action;
    }

    private static PlayCardDA Play(int card, int caster = Own, bool fromHand = true) =>
        new(new UsingCardInput { casterIndex = caster, isFromDeck = fromHand }, new BananaCard { cardBaseExcel = new() { id = card } });

    /// <summary>Replaces a card of the hand before that takes effect.</summary>
    private static BuyCardDA Draw() => new(Own, hasCost: true);

    private static ReceiveDamageDA Hit(int value, int to = Rival, int by = Own, EDamageSourceType source = EDamageSourceType.Bomb)
    {
        DamageData damage = new(source) { originValue = value, casterIndex = by, canBeAmplifie = false };
        // No action is executed here that would work out the final damage, so it is set by hand to
        // the given value.
        return new(to, damage) { finalDamage = damage };
    }

    private static TriggerNPCDA Slip(int player) => new(player, new BananaNPC(new()), isPositive: false);

    private static NPCRemoveDA Blast() => new(0, 0, 0, ENPCRemoveMethod.Explosion) { removeNPC = new BasicBombNPC(new(), new(EDistanceRule.Cross, 1), 1) };

    /// <summary>
    /// Clears a banana instead of exploding a bomb, so it does not count as the second blast of a
    /// combo.
    /// </summary>
    private static NPCRemoveDA Sweep() => new(0, 0, 0, ENPCRemoveMethod.Clear) { removeNPC = new BananaNPC(new()) };

    private static RollDiceDA Throw() => new(Own, [1], isLockByBuff: false);

    private static SomeoneTurnStartDA TurnStart() => new(Own, 0);

    private static StayAtSlotDA Stay(int player) => new(player, new(0, 0)) { StaySlot = new() { slotEffect = new MapSlotEffect_Add30Mana() } };

    private static AddBuffDA Buff(AbilityBuffBase buff) => new(Own, 0, buff, showAnimation: false);

    private static PassChestSlotDA Pass(MapSlotChestType half) => new(Own, half, new(0, 0));
}
