/*
 * Checks how bombs placed on a board go off: whom they hurt, whom they name as the cause, how they
 * set each other off and when their turns run out. Place puts an NPC on a slot through the same
 * action the battle uses, the NPC's own methods then return lists of actions, and Apply executes
 * these on the shared Model. Until a list is applied, lives and slots stay as they were. Players 0
 * and 1 are one side and player 2 is the other, each with 1000 life.
 */
namespace ZarnGame;

public class BombTests : BoardFixture
{
    private static readonly DistanceStruct Near = new(EDistanceRule.RectangleDistance, 1);

    public BombTests() : base(0, 0, 1) => GiveHeroes(life: 1000);

    private MapGridSlot Slot(int x, int y) => Model.mapData.getSlot(x, y)!;

    // Nobody's damage, which no hero's strength changes.
    private static DamageData Damage(int value) => new(EDamageSourceType.Bomb) { originValue = value };

    /// <summary>
    /// Gives back what the slot holds after the action has run, so the tests work with the NPC that
    /// is on the board. An owner of -1 means nobody.
    /// </summary>
    private T Place<T>(int x, int y, int owner, T npc) where T : NPCBase
    {
        new CreateNPCAtPosDA(new(x, y), npc, owner, 1).ExcuteOutside(Model);
        return (T)Slot(x, y).slotNPC!;
    }

    private BasicBombNPC Bomb(int x, int y, int owner, int turns = 3) => Place(x, y, owner, new BasicBombNPC(Damage(100), Near, turns));

    /// <summary>
    /// A null list throws here and fails the test, so use it only where actions are expected. The
    /// same list is returned for further checks.
    /// </summary>
    private List<DisplayActionBase> Apply(List<DisplayActionBase>? actions)
    {
        foreach (var action in actions!) action.ExcuteOutside(Model);
        return actions;
    }

    private int[] Lives => [.. Model.players.Select(player => player.currentLife)];

    [Fact]
    public void ABlastHitsOwnAlliesUnlessSomebodyIgnitesIt()
    {
        // All three stand within reach 1 of (3,1), so only the rule of sides can spare anyone.
        Put(0, 3, 0, EDirection.Up);
        Put(1, 3, 1, EDirection.Up);
        Put(2, 3, 2, EDirection.Up);
        Apply(Bomb(3, 1, owner: 0).OnNPCExplosion(Slot(3, 1), Model));
        Assert.Equal([900, 900, 900], Lives);
        // Player 1 ignites it, so his side, players 0 and 1, is spared and only player 2 drops to
        // 800. The first bomb has to be gone before this one can take its slot.
        Apply(Bomb(3, 1, owner: 0).BombExplode(Slot(3, 1), Model, 1, isIgnited: true, forceAllToTriggerInMiddle: false));
        Assert.Equal([900, 900, 800], Lives);
        Assert.Null(Slot(3, 1).slotNPC);
    }

    [Fact]
    public void BombsSetEachOtherOffOnceAndNameWhoeverStandsBeside()
    {
        Put(0, 3, 3, EDirection.Left);
        Put(1, 3, 1, EDirection.Up);
        Put(2, 2, 0, EDirection.Right);
        // With one turn left it goes off at its owner's next turn start. The second bomb has three
        // turns and can only go off through the first.
        var first = Bomb(3, 1, owner: 0, turns: 1);
        Bomb(3, 2, owner: 0);
        var actions = Apply(first.OnTurnStart(Slot(3, 1), Model, 0));
        // Exactly two pairs: the second blast reaches back to the first bomb but doesn't set it
        // off again.
        Assert.Equal([typeof(TriggerNPCDA), typeof(Bomb_GroupDA), typeof(TriggerNPCDA), typeof(Bomb_GroupDA)], actions.Select(action => action.GetType()));
        // Nobody stands beside the first bomb, but player 1 stands on it.
        Assert.Equal([1, 1], actions.OfType<TriggerNPCDA>().Select(trigger => trigger.playerIndex));
        // Player 1 on (3,1) is in both blasts and loses 200. Player 2 on (2,0) is only in the
        // first, player 0 on (3,3) only in the second.
        Assert.Equal([900, 800, 900], Lives);
    }

    /// <summary>Otherwise its owner would seem to have hurt themselves: nobody's secret would answer, and no mission would count it.</summary>
    [Fact]
    public void AnIgnitedBombIsTheDoingOfWhoeverSetItOff()
    {
        Put(2, 3, 1, EDirection.Up);
        // Player 2 owns the bomb and stands on it, so the blast hurts the owner while player 0 is
        // the one who ignites it.
        var bomb = Place(3, 1, 2, new BasicBombNPC(new(EDamageSourceType.Bomb) { originValue = 100, casterIndex = 2 }, Near, 3));
        var blast = bomb.BombExplode(Slot(3, 1), Model, 0, isIgnited: true, forceAllToTriggerInMiddle: false).OfType<Bomb_GroupDA>().Single();
        Assert.Equal(0, blast.subActions.OfType<ReceiveDamageDA>().Single().damage.casterIndex);
        // The bomb's own damage data keeps caster 2, so the blast must carry data of its own.
        Assert.Equal(2, bomb.damageData.casterIndex);
    }

    [Fact]
    public void ABombOutlivesItsOwnerForItsTurnsOnly()
    {
        var bomb = Bomb(3, 1, owner: 0, turns: 1);
        Player(0).status = EPlayerStatus.Death;
        // The start of the dead owner's turn no longer counts the bomb down. The start with index
        // -1 does, and ends its single turn.
        Apply(bomb.OnTurnStart(Slot(3, 1), Model, 0));
        Assert.NotNull(Slot(3, 1).slotNPC);
        Apply(bomb.OnTurnStart(Slot(3, 1), Model, -1));
        Assert.Null(Slot(3, 1).slotNPC);
    }

    [Fact]
    public void AGravityBombPullsEnemiesInAndEmptiesTheBoard()
    {
        Put(2, 3, 3, EDirection.Left);
        Place(3, 1, -1, new RoadBlockNPC());
        Bomb(0, 3, owner: 2);
        var gravity = Place(3, 3, 0, new GravityBombNPC(Damage(50), Near, 30, Near, 1));
        Apply(gravity.OnPlayerStayTriggerNPC(Player(2), Model));
        // 1000 - 50 - 30 = 920, the two damages given to the gravity bomb. The 100 of the bomb at
        // (0,3) would show here, but player 2 is three columns away from it.
        Assert.Equal((Slot(3, 3), 920), (Player(2).currentSlot, Player(2).currentLife));
        Assert.All(Model.mapData.GetAllSlots(), slot => Assert.Null(slot.slotNPC));
        // The other bomb went off as the owner's: his side stood in it unharmed.
        Assert.Equal(1000, Player(0).currentLife);
    }

    [Fact]
    public void AThrowerNeverThrowsTwoBombsOntoOneSlot()
    {
        // A race of his own makes player 1 an enemy of the thrower's owner too, so two enemies
        // share the slot (1,0).
        Player(1).info.belongRace = 2;
        Put(1, 1, 0, EDirection.Right);
        Put(2, 1, 0, EDirection.Right);
        var thrower = Place(0, 3, 0, new BombThrowerNPC(Damage(10), Near, 3));
        // Without a card set, the thrower has no bomb to create, and its turn ends in this
        // exception.
        Assert.Contains("OriginNPC is null", Assert.Throws<DAExecuteExcetion>(() => Apply(thrower.OnTurnStartLate(Slot(0, 3), Model, 0))).Message);

        // Looks for a card that has a positive first number and also exists in the base table, so
        // no fixed id is needed.
        var card = CardLevelExcelManager.Instance.GetList().First(row =>
            row.param1 > 0 && BaseCardExcelManager.Instance.GetDataByID(row.cardID) != null).cardID;
        thrower.SetBombIdAndLevel(card, CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card)!.cardLevel);
        Apply(thrower.OnTurnStartLate(Slot(0, 3), Model, 0));
        // Both targets stand on (1,0) facing right. One bomb lands on (2,0) and the other moves on
        // to (3,0) instead of replacing it.
        Assert.Equal([0, 0], new[] { Slot(2, 0), Slot(3, 0) }.Select(slot => ((BasicBombNPC)slot.slotNPC!).ownerPlayer!.playerIndex));
        // On the turn of a player who isn't the owner it throws nothing.
        Assert.Empty(thrower.OnTurnStartLate(Slot(0, 3), Model, 1)!);
    }
}
