/*
 * Checks what NPCs lying on a slot do to players who pass or stop. The constructor gives the
 * heroes 1000 life and player 1 two steps left, and the expected numbers start from there. Place
 * puts a trap of player 0 on the shared Slot, a hook such as OnPlayerMoveThrough returns actions,
 * and Apply runs them. The hooks are called directly, so nobody has to walk, except in the test of
 * the imaginary walk.
 */
namespace ZarnGame;

public class TrapTests : BoardFixture
{
    public TrapTests() : base(0, 1)
    {
        GiveHeroes(life: 1000);
        Player(1).remainStep = 2;
        Put(1, 3, 0, EDirection.Up);
    }

    private MapGridSlot Slot => Model.mapData.getSlot(3, 0)!;

    /// <summary>
    /// Makes a new object at each reading, so a trap whose damage is edited doesn't change that of
    /// another.
    /// </summary>
    private static DamageData Damage => new(EDamageSourceType.Other) { originValue = 40 };

    private NPCBase Place(NPCBase npc)
    {
        new CreateNPCAtPosDA(Slot.GetCoordinate(), npc, 0, 1).ExcuteOutside(Model);
        return Slot.slotNPC!;
    }

    /// <summary>
    /// A hook may return null when it has nothing to do, which counts as an empty list.
    /// </summary>
    private void Apply(List<DisplayActionBase>? actions)
    {
        foreach (var action in actions ?? []) action.ExcuteOutside(Model);
    }

    /// <summary>
    /// The numbers are the steps and life left after passing. From 2 steps, the banana makes 3, the
    /// road block 0 and the spring 2 + 3 = 5. A hit costs 40 of 1000 life. Of the two fires, only
    /// TrapFireModifyNPC burns those who pass, and both stay.
    /// </summary>
    public static TheoryData<NPCBase, int, int, bool> Traps => new()
    {
        { new BananaNPC(Damage), 3, 960, false },
        { new RoadBlockNPC(), 0, 1000, false },
        { new SpringNPC(Damage, 3), 5, 960, false },
        { new TrapFireNPC(Damage, default, 2), 2, 1000, true },
        { new TrapFireModifyNPC(Damage, 2), 2, 960, true },
    };

    [Theory]
    [MemberData(nameof(Traps), DisableDiscoveryEnumeration = true)]
    public void WhoeverPassesIsCaught(NPCBase trap, int steps, int life, bool stays)
    {
        Apply(Place(trap).OnPlayerMoveThrough(Player(1), Model));
        Assert.Equal((steps, life, stays), (Player(1).remainStep, Player(1).currentLife, Slot.slotNPC != null));
    }

    [Fact]
    public void AFireBurnsWhoeverStopsUntilItsTurnsEnd()
    {
        // It has 2 turns. It burns before and after the first turn start, 1000 - 2 * 40 = 920, and
        // is gone after the second.
        var fire = Place(new TrapFireNPC(Damage, new(EDistanceRule.RectangleDistance, 1), 2));
        Apply(fire.OnPlayerStayTriggerNPC(Player(1), Model));
        Apply(fire.OnTurnStart(Slot, Model, 0));
        Apply(fire.OnPlayerStayTriggerNPC(Player(1), Model));
        Assert.Equal(920, Player(1).currentLife);
        Apply(fire.OnTurnStart(Slot, Model, 0));
        Assert.Null(Slot.slotNPC);
    }

    /// <param name="hasThrown">False for a player who is pushed here, or rides here before their throw.</param>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void AFreezeTrapFreezesOnceAndGrowsWithItsOwnersSkill(bool hasThrown, int turnsWithThisOne)
    {
        // Starting the turn and throwing are run as real actions so that the battle's history
        // tells whether the player has thrown. If so, the present turn is partly used, and the
        // freeze lasts one round longer.
        new SomeoneTurnStartDA(1, 0).ExcuteOutside(Model);
        if (hasThrown) new RollDiceDA(1, [3], isLockByBuff: false).ExcuteOutside(Model);
        var trap = Place(new TrapFreezeNPC(1, 2, Damage));
        // A list of one number changes nothing. The pair adds 1 to the 2 turns and 10 to the
        // damage of 40, hence 3 turns and 950 life.
        trap.EditValue([9]);
        trap.EditValue([1, 10]);
        Assert.Equal(3, trap.aliveTurns);
        Apply(trap.OnPlayerStayTriggerNPC(Player(1), Model));
        var freeze = Assert.IsType<FreezeBuff>(Assert.Single(Player(1).buffCarrier.buffDictionary.Values));
        Assert.Equal((950, turnsWithThisOne, true), (Player(1).currentLife, freeze.RoundCount, Player(1).buffCarrier.IsFreezeMoving()));
        Assert.Null(Slot.slotNPC);
    }

    /// <summary>The copy for an imaginary walk has no history that could tell of a throw.</summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    public void AnImaginaryWalkFreezesAsLongAsARealOne(int current, int turns)
    {
        // With no throw on record, whose turn it is decides: the walker, player 0, is frozen for 2
        // rounds in their own turn and for 1 in another's.
        Model.currentPlayerIndex = current;
        Slot.slotNPC = new TrapFreezeNPC(1, 2, Damage);
        var copy = Model.CopyLazily();
        // The slot must come from the copy's own map, or the walker would stand on the real board.
        copy.players[0].currentSlot = copy.mapData.getSlot(Slot.GetCoordinate());
        ImaginaryWalk.Move(copy, copy.players[0], 0);
        Assert.Equal(turns, Assert.IsType<FreezeBuff>(Assert.Single(copy.players[0].buffCarrier.buffDictionary.Values)).RoundCount);
    }

    [Fact]
    public void AnAirdropHandsItsCardsToEverybodyWhoPasses()
    {
        // Takes whichever normal card the tables list first, so that the test names no card ID.
        var card = CardLevelExcelManager.Instance.GetList().First(row =>
            BaseCardExcelManager.Instance.GetDataByID(row.cardID)?.cardType == ECardType.Normal).cardID;
        var airdrop = (AirdropNPC)Place(new AirdropNPC(0, 0) { getCardsCount = 2, getCardId = card, getCardLv = 1, aliveTurns = 1 });
        Apply(airdrop.OnPlayerMoveThrough(Player(1), Model));
        // The second player gets two cards as well: the count is for each who passes and isn't
        // shared out.
        Apply(airdrop.OnPlayerMoveThrough(Player(0), Model));
        Assert.Equal((2, 2), (Player(0).slotDeck.deck.Count, Player(1).slotDeck.deck.Count));
    }
}
