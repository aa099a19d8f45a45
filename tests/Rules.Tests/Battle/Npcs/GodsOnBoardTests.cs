/*
 * Checks gods standing on the board: what happens to a player who stops at one, how long a god
 * stays, and how the secret turns it away. Place puts a god on a slot with no owner, and Stop asks
 * the player's own slot for the resulting actions without running them. TryOut runs such a list
 * and undoes it, which also puts the god back, so the same stop can then be applied for good with
 * Run. Turn starts are driven by hand through Model.OnTurnStart, where index -1 opens a round
 * before the players' turns.
 */
namespace ZarnGame;

public class GodsOnBoardTests : GodsFixture
{
    /// <summary>
    /// The default (0,0) is the slot player 0 stands on, so Stop(0) finds the god there.
    /// </summary>
    private void Place(GodNPCBase god, int x = 0, int y = 0) => new CreateNPCAtPosDA(new(x, y), god, -1, 1).ExcuteOutside(Model);

    private static GodAngelNPC Angel() => new(Card<GodAngelCard>(3, 200, 4), 3, 0);

    /// <summary>
    /// 135 is the first damage and 65 is what a second demon adds, as the 200 in
    /// ASecondDemonMakesTheFirstOneWorse shows.
    /// </summary>
    private static GodDemonNPC Demon() => new(Card<GodDemonCard>(0, 135, 65), 3, 0);

    private MapGridSlot Slot(int x, int y) => Model.mapData.getSlot(x, y)!;

    /// <summary>
    /// Null from the slot becomes an empty list, so a stop where nothing happens reads as no
    /// actions.
    /// </summary>
    private List<DisplayActionBase> Stop(int player) => Player(player).currentSlot!.OnPlayerStayTriggerNPC(Player(player), Model) ?? [];

    public static TheoryData<GodNPCBase, Type, int, CharacterEvent> Kinds()
    {
        // Needed here because the rows are built from table ids before the fixture is constructed.
        ShippedContent.Load();
        return new()
        {
            { new GodAngelNPC(14, 3), typeof(GodAngelBuff), 0, CharacterEvent.GodGood },
            { new GodFortuneNPC(26, 3), typeof(GodFortuneBuff), 0, CharacterEvent.GodGood },
            { new GodWealthNPC(25, 3), typeof(GodWealthBuff), 0, CharacterEvent.GodGood },
            { new GodPoorNPC(44, 3), typeof(GodPoorBuff), 0, CharacterEvent.GodBad },
            { new GodDemonNPC(15, 3), typeof(GodDemonBuff), 0, CharacterEvent.GodBad },
            { new GodDemonV2NPC(99, 6), typeof(GodDemonBuffV2), 1, CharacterEvent.GodBad },
            { new GodDemonV3NPC(100, 6), typeof(GodDemonBuffV3), 1, CharacterEvent.GodBad },
        };
    }

    [Theory]
    [MemberData(nameof(Kinds), DisableDiscoveryEnumeration = true)]
    public void WhoStopsAtAGodIsPossessed(GodNPCBase god, Type spirit, int caster, CharacterEvent mood)
    {
        Place(god);
        // The trial has to take the god's removal back too, or the second stop would find an empty
        // slot.
        Assert.Equal("NPCRemove CutIn TriggerNPC AddBuff Performance", TryOut(() => Stop(0)));

        var actions = Stop(0);
        Run(actions);
        var held = Assert.Single(Buffs(0));
        // For the V2 and V3 demons player 1 is recorded as the caster, although it was player 0
        // who stopped.
        Assert.Equal((spirit, caster), (held.GetType(), held.casterIndex));
        // The announcement carries a card id as text. That card must bear the same name as the
        // spirit, so two tables are checked against each other.
        var announced = int.Parse(actions.OfType<CutInDA>().Single().dataId);
        Assert.Equal(BuffExcelManager.Instance.GetDataByID(spirit.Name)!.buffName, BaseCardExcelManager.Instance.GetDataByID(announced)!.cardName);
        // The mood is read from the last action, so the performance has to close the list.
        Assert.Equal(mood.ToString(), ((PerformanceDA)actions[^1]).trigger);
        Assert.Null(Slot(0, 0).slotNPC);
    }

    [Fact]
    public void AGoodGodRenewsItsSpirit()
    {
        Place(Angel());
        Run(Stop(0));
        // One turn is counted off first. Otherwise 3 rounds at the end would not show that the
        // spirit was renewed.
        Run(Player(0).buffCarrier.GodBuffTurnCountDown(Model, 0));
        Place(Angel());
        Assert.Equal("NPCRemove CutIn TriggerNPC RemoveBuff AddBuff Performance", Run(Stop(0)));
        // The old spirit is removed and a new one added, so the rounds start again at 3 and are
        // not summed with what was left.
        Assert.Equal(3, Assert.Single(Buffs(0)).RoundCount);
    }

    /// <summary>Damage and uses after a second god of the same kind.</summary>
    [Theory]
    [InlineData(EGodType.Demon, 200, null)]
    [InlineData(EGodType.DemonV2, 285, 6)]
    [InlineData(EGodType.DemonV3, 390, 2)]
    public void ASecondDemonMakesTheFirstOneWorse(EGodType kind, int damage, int? uses)
    {
        // Each kind grows in its own way: the demon's damage goes 135 + 65 = 200, the V2 demon
        // keeps 285 but its uses go 3 + 3 = 6, and the V3 demon goes 285 + 105 = 390 and keeps its
        // 2 uses.
        for (var i = 0; i < 2; i++)
        {
            Place(kind switch
            {
                EGodType.Demon => Demon(),
                EGodType.DemonV2 => new GodDemonV2NPC(Card<GodDemonCardV2>(3, 285), 3, 0),
                _ => new GodDemonV3NPC(Card<GodDemonCardV3>(2, 285, 105), 3, 0),
            });
            // The undo is checked on the second god only, where a held buff is modified and its
            // old numbers must come back.
            if (i == 1) Assert.Equal("NPCRemove CutIn TriggerNPC ModifyBuff Performance", TryOut(() => Stop(0)));
            Run(Stop(0));
        }
        // The numbers are read from the description the player sees, where the damage is already
        // raised by the hero's strength. The plain demon tells no uses.
        Assert.Equal(uses is { } left ? [Strong(damage), left] : [Strong(damage)], NumbersTold(Assert.Single(Buffs(0))));
    }

    [Fact]
    public void AGodStaysItsRoundsAndLeavesAtTheStartOfTheLast()
    {
        Place(Angel());
        // Of the god's 3 rounds, two are counted down with NPCModify at index -1. A player's own
        // turn start only notifies it.
        for (var round = 1; round < 3; round++)
        {
            Assert.Equal("NPCNotify NPCModify", TryOut(() => Model.OnTurnStart(-1)));
            Run(Model.OnTurnStart(-1));
            Assert.Equal("NPCNotify", Run(Model.OnTurnStart(0)));
        }
        // The third start removes the god at once, so it can be met in only two full rounds after
        // being placed.
        Assert.Equal("NPCRemove", TryOut(() => Model.OnTurnStart(-1)));
        Run(Model.OnTurnStart(-1));
        Assert.Null(Slot(0, 0).slotNPC);
    }

    [Fact]
    public void AGodSlotHasANewGodEachRound()
    {
        Slot(0, 3).slotEffect = new MapSlotEffect_RandomGods();
        // The turn count, arena and random value are set before the turn starts, because the
        // slot's choice of a god is made then.
        Model.turnCount = 5;
        Model.arenaData = ArenaExcelManager.Instance.GetListByType(EArenaType.Standard)[0];
        Model.storedRandomValues = [0.3];
        Assert.Equal("CreateNPCAtPos", Run(Model.OnTurnStart(0)));
        Assert.IsType<GodDemonNPC>(Slot(0, 3).slotNPC);
        // The next player's turn start makes no second god while one stands there.
        Assert.Equal("NPCNotify", Run(Model.OnTurnStart(1)));

        // As a float this is 1.
        Model.storedRandomValues = [0.999999999];
        // The slot's god leaves when the next round opens, which frees the slot for a new one.
        Assert.Equal("NPCRemove", Run(Model.OnTurnStart(-1)));
        Run(Model.OnTurnStart(0));
        // Even a draw that close to 1 has to end on an existing god and not run past the end of
        // the choices.
        Assert.IsType<GodPoorNPC>(Slot(0, 3).slotNPC);
    }

    /// <summary>
    /// The guard holds the secret. A bad spirit is stopped only when the guard himself is
    /// possessed, not his ally. A good one is stopped only when it would go to the guard's enemy,
    /// here player 2, and passes for the guard and his ally.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 0, true)]
    [InlineData(true, 0, 1, false)]
    [InlineData(false, 0, 0, false)]
    [InlineData(false, 1, 0, false)]
    [InlineData(false, 2, 0, true)]
    public void ASecretTurnsAwayBadSpiritsFromItsHolderAndGoodOnesFromHisEnemies(bool isBad, int possessed, int guard, bool isTurnedAway)
    {
        Give(guard, new AllayGodBuff());
        Place(isBad ? Demon() : Angel(), Player(possessed).currentSlot!.x, Player(possessed).currentSlot!.y);
        // RemoveBuff is the secret being spent. It takes the place of AddBuff, so no spirit is
        // given in that case.
        var possession = isTurnedAway ? "RemoveBuff CutIn ReflectDamage" : "AddBuff";
        Assert.Equal($"NPCRemove CutIn TriggerNPC {possession} Performance", TryOut(() => Stop(possessed)));
        Run(Stop(possessed));
        Assert.Equal(!isTurnedAway, Buffs(possessed).Any(static buff => buff is GodBuffBase));
        // An unused secret stays with the guard for a later god.
        Assert.Equal(!isTurnedAway, Buffs(guard).Any(static buff => buff is AllayGodBuff));
    }

    [Fact]
    public void ASimulatedTriggerWritesTheSpiritIntoTheModel()
    {
        // This path returns no actions and changes the model directly. The second angel replaces
        // the first, so one buff is left.
        Angel().PreExecuteWhenTrigger(Model, 1);
        Angel().PreExecuteWhenTrigger(Model, 1);
        Assert.Equal((0, 0), (Assert.Single(Buffs(1)).casterIndex, Buffs(1).Single().BuffId));
        new GodDemonV2NPC(Card<GodDemonCardV2>(3, 285), 3, 0).PreExecuteWhenTrigger(Model, 1);
        // In the simulation the V2 demon is entered as a plain demon buff, and its 285 damage is
        // taken off at once.
        Assert.IsType<GodDemonBuff>(Buffs(1).Last());
        Assert.Equal(Life - 285, Player(1).currentLife);
    }

    [Fact]
    public void EachBoardsGodHasItsOwnCard()
    {
        var god = Angel();
        var copy = (GodNPCBase)god.Clone();
        // A clone sharing its card would let changes on one board show on the other.
        Assert.NotSame(god.card, copy.card);
        // The numbers are the card's second and third; the rounds are not told.
        Assert.Equal([200, 4], Numbers(copy.GetRealDesc(nameof(GodAngelBuff))));
        Assert.Equal([30], Numbers(new GodWealthNPC(Card<GodWealthCard>(3, 0, 30), 3, 0).GetRealDesc(nameof(GodWealthBuff))));
    }
}
