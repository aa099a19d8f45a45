/*
 * Checks whether a computer player spends a card or keeps it. The tests set up places, traps and
 * bombs in the model, put one card into the first player's hand and then call Decide, which runs a
 * decision maker until it hands over an action. A UseCardPIAction means that the card was spent, a
 * RollDicePIAction that it was kept. The board has to be complete before Decide is called, since
 * the mind chooses from what it finds there.
 */
namespace ZarnGame;

public class SpendingTests : CardFixture
{
    /// <summary>
    /// Overrides nothing, so the tests meet the behaviour of SpendingDecisionMaker itself.
    /// </summary>
    private sealed class Spender : SpendingDecisionMaker;

    /// <summary>A missile that reaches nobody can still set off what lies around.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void AMissileWithoutAnEnemyInReachIsNotSpentOnTheOwnBomb(int bomber, bool plays)
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        Put(0, 0, 0, EDirection.Right);
        Put(1, 3, 3, EDirection.Left);
        Put(2, 3, 3, EDirection.Left);
        var cross = new DistanceStruct(EDistanceRule.Cross, 1);
        // The bomber is both the caster of the damage and the owner of the bomb, so the first row
        // makes it the player's own and the second an enemy's.
        var bomb = new BasicBombNPC(new(EDamageSourceType.Bomb) { originValue = 5, casterIndex = bomber }, cross, 3);
        new CreateNPCAtPosDA(new(0, 2), bomb, bomber, 1).ExcuteOutside(Model);

        Player(0).currentMana = 100;
        var missile = CardOn<BasicMissileCard>(cross, 20);
        // This row replaces the one from CardOn, which sets no target type or distance. Distance 2
        // takes the missile from (0, 0) to the bomb at (0, 2), while a cross of 1 around that slot
        // stays clear of the enemies at (3, 3).
        missile.cardBaseExcel = new BaseCardExcelEntity
        {
            id = 2, targetType = EBattleTargetType.AnySpace, distanceRule = EDistanceRule.Diamond, distance = 2,
            areaRule = cross.rule, areaDistance = cross.range,
        };
        Player(0).cardControl.AddAdditionalCard_ToHands(missile)!.isFromDeck = true;

        Assert.Equal(plays ? typeof(UseCardPIAction) : typeof(RollDicePIAction), Decide(new Spender(), AIPlayerData.OfBot()).GetType());
    }

    /// <summary>A ride that hits nobody still brings its player on, and a turn without any card is lost.</summary>
    [Fact]
    public void ARideIsPlayedThoughNobodyStandsInItsWay()
    {
        const int PedalCar = 224;
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        Put(0, 0, 0, EDirection.Right);
        Put(1, 3, 3, EDirection.Left);
        Put(2, 3, 3, EDirection.Left);
        Player(0).cardControl.AddAdditionalCard_ToHands(Model.GetCardDataByID(PedalCar, 1))!.isFromDeck = true;

        Assert.IsType<UseCardPIAction>(Decide(new Spender(), new() { aiUsingCardType = EAIUsingCardType.UsingCardWithWorstEfficiency }));
    }

    /// <summary>Small steps are safe ones: they would keep the enemy from the trap ahead.</summary>
    [Fact]
    public void SmallStepsAreKeptForTheOwnFeet()
    {
        const int TurtleShoes = 3;
        StandApart();
        // Both enemies start at (0, 0) facing right, so the trap at (3, 0) is three steps ahead of
        // them and would cost 600 of their 1000 life.
        var trap = new TrapFireNPC(
            new(EDamageSourceType.TrapFire) { originValue = 600, casterIndex = 0 }, new(EDistanceRule.NoDistance, 0), 3);
        new CreateNPCAtPosDA(new(3, 0), trap, 0, 1).ExcuteOutside(Model);
        Player(0).cardControl.AddAdditionalCard_ToHands(Model.GetCardDataByID(TurtleShoes, 1))!.isFromDeck = true;

        var use = Assert.IsType<UseCardPIAction>(Decide(new Spender(), AIPlayerData.OfBot()));
        // Index 0 is the player who decides: the shoes may be spent, but not on an enemy.
        Assert.Equal(0, use.useCardInput.targetPlayerIndex);
    }

    /// <summary>Whoever is pulled near hits back, and a new card isn't worth that.</summary>
    [Fact]
    public void NobodyPullsAnEnemyNearForANewCard()
    {
        const int BigMagnet = 40;
        StandApart();
        Player(0).cardControl.AddAdditionalCard_ToHands(Model.GetCardDataByID(BigMagnet, 3))!.isFromDeck = true;

        Assert.IsType<RollDicePIAction>(Decide(new Spender(), AIPlayerData.OfBot()));
    }

    /// <summary>Somebody who plays no other card still saves themselves from a trap that their throw leads onto.</summary>
    [Theory]
    [InlineData(1, EAIUsingCardType.UsingCardWithMiddleDownEfficiency, true)]
    [InlineData(2, EAIUsingCardType.UsingCardWithMiddleDownEfficiency, false)]
    [InlineData(1, EAIUsingCardType.UsingCardWithWorstEfficiency, false)]
    public void NobodyWalksOntoATrapThatACardCouldPrevent(int distance, EAIUsingCardType type, bool escapes)
    {
        const int RemoteDie = 6;
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        Put(0, 0, 0, EDirection.Right);
        var trap = new TrapFireNPC(new(EDamageSourceType.TrapFire) { originValue = 300, casterIndex = 1 }, new(EDistanceRule.NoDistance, 0), 3);
        new CreateNPCAtPosDA(new(distance, 0), trap, 1, 1).ExcuteOutside(Model);
        // The queued 1 fixes the next throw, so a trap at distance 1 is stepped on and one at
        // distance 2 isn't reached. The last row has the trap in the way too, but its personality
        // keeps the card.
        Player(0).diceBuffQueue.Enqueue(new(1));
        Player(0).cardControl.AddAdditionalCard_ToHands(Model.GetCardDataByID(RemoteDie, 1))!.isFromDeck = true;

        Assert.Equal(escapes ? typeof(UseCardPIAction) : typeof(RollDicePIAction), Decide(new HalfAutoPuzzleAI(), new() { aiUsingCardType = type }).GetType());
    }

    /// <summary>The first player is far from their enemies, and nobody has a skill.</summary>
    private void StandApart()
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        Put(0, 3, 3, EDirection.Left);
        Put(1, 0, 0, EDirection.Right);
        Put(2, 0, 0, EDirection.Right);
        Player(0).currentMana = 100;
    }

    private PlayerInputActionBase Decide(AbstractAIDecisionMakerBaseClass mind, AIPlayerData personality)
    {
        var seat = new BattleInputExecutorBase();
        seat.SetData(Player(0), FakeBattleController.For(Model));
        mind.Init(personality);
        List<PlayerInputActionBase> actions = [];
        mind.DecideActionFunction(Player(0), seat, actions.Add);
        // The decision may come some steps later, so the clock is driven by hand. Assert.Single
        // then fails both when no action has come and when there was more than one.
        for (var i = 0; i < 200; i++) seat.controller.clock.Step(1);
        return Assert.Single(actions);
    }
}
