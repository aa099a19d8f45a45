/*
 * Checks the rules of single cards, buffs and things on the board, with small numbers that can be
 * followed by hand. A test usually places the players, gives them buffs or uses cards through the
 * fixture, and then reads life, buffs, slots or the returned actions. The players start together
 * on (0, 0) with 1000 life, the first against the other two, and it is the first player's turn.
 * Where undoing matters, the same actions are taken back on the same model, from last to first
 * when there are several.
 */
namespace ZarnGame;

public class CardRuleTests : CardFixture
{
    /// <summary>
    /// A rectangle of range 0 covers just the slot at its centre.
    /// </summary>
    private static readonly DistanceStruct OneSlot = new(EDistanceRule.RectangleDistance, 0);

    /// <summary>
    /// It can't be amplified, so 100 stays a round base from which a defence's percentage can be
    /// read off.
    /// </summary>
    private static DamageData Hit(int caster, int value = 100) =>
        new(EDamageSourceType.Missile) { originValue = value, casterIndex = caster, canBeAmplifie = false };

    /// <summary>
    /// The last two numbers, 1 and 3, bound the count. A chance of 0.5 gives the middle, 2, and one
    /// just below 1 gives 3 and no more.
    /// </summary>
    [Theory]
    [InlineData(0.5, 2)]
    [InlineData(0.999, 3)]
    public void AGambleFiresAsManyMissilesAsChanceGives(double chance, int missiles) =>
        Assert.Equal(missiles, Use(CardOn<GamblingMissileCard>(OneSlot, 10, 1, 3), random: [chance]).OfType<Missile_GroupDA>().Count());

    [Fact]
    public void PeelsFallOnlyInTheCardsArea()
    {
        // The others stand between the two slots.
        Put(0, 2, 0, EDirection.Right);
        // Nine peels are asked for, but the three slots behind (2, 0) are (1, 0), (0, 0) and (0,
        // 1), and the middle one is occupied. So two fall, and the rest are dropped instead of
        // landing farther off.
        Use(CardOn<RandomPutKNPCCard_Banana>(new(EDistanceRule.Rear_NoSelf, 3), 9, 100), x: 2);
        var covered = Model.mapData.GetAllSlots().FindAll(static slot => slot.slotNPC is BananaNPC);
        Assert.Equal([(0, 1), (1, 0)], covered.Select(static slot => (slot.x, slot.y)).Order());
    }

    [Fact]
    public void ARatioScalesWholeNumbers()
    {
        // The 10.9 is cut to 10 before the ratio is applied, which gives 15. Scaling first would
        // give 16.
        var missile = CardOn<BasicMissileCard>(OneSlot, 10.9f);
        missile.AttackRatio = 150;
        Put(1, 3, 0, EDirection.Up);
        var damage = Use(missile, x: 3).OfType<Missile_GroupDA>().Single().subActions.OfType<ReceiveDamageDA>().Single().damage;
        Assert.Equal((15, 0), (damage.originValue, damage.casterIndex));
    }

    [Fact]
    public void ARatioScalesEveryPairOfGloves()
    {
        // The first pair counts 100 and the second adds 50. The ratio applies to both: 150 times
        // 1.4 is 210.
        var gloves = CardOn<CactusGlovesCard>(OneSlot, 100, 50);
        gloves.AttackRatio = 140;
        Use(gloves, target: 0);
        Use(gloves, target: 0);
        Assert.Equal(210, Assert.IsType<CactusBuff>(Assert.Single(Buffs(0))).DamageOfMeeting);
    }

    /// <summary>
    /// The number beside a card is how many uses still have an effect; after them IsEffectiveAt
    /// must say no.
    /// </summary>
    public static TheoryData<AbstractZarnCardBase, int> CardsWithALimit => new()
    {
        { CardOn<CactusGlovesCard>(OneSlot, 100, 50), CactusBuff.MostPairs }, { Card<CarCard>(1, 200), 1 },
        { Card<StepSixCard>(1), 1 }, { Card<StopCard>(), 1 }, { Card<StepRabbitCard>(), 1 }, { Card<SleepWalkCard>(1), 1 },
    };

    [Theory]
    [MemberData(nameof(CardsWithALimit), DisableDiscoveryEnumeration = true)]
    public void ACardKnowsWhenMoreOfItDoesNothing(AbstractZarnCardBase card, int uses)
    {
        for (var i = 0; i < uses; i++)
        {
            // Asked before each use too, so a card that gives up too early fails as well.
            Assert.True(card.IsEffectiveAt(Model, new() { casterIndex = 0 }));
            Use(card);
        }
        Assert.False(card.IsEffectiveAt(Model, new() { casterIndex = 0 }));
    }

    [Fact]
    public void WhoMeetsAPlayerFeelsOnlyTheHardestOfWhatTheyWear()
    {
        // The buffs carry 100, 300 and 200. Only the 300 is felt, which leaves 700, where the sum
        // would leave 400.
        Give(0, new CactusBuff(100, OneSlot, 0));
        Give(0, new StunGunBuff(2, 300, OneSlot, 0));
        Give(0, new CarBuff(1, 200, 0));
        foreach (var action in Player(0).OnOtherPlayerPassBy(Model, Player(1))!) action.ExcuteOutside(Model);
        Assert.Equal(700, Life(1));
    }

    [Fact]
    public void AStaticSweaterFixesTheNextThrowAlsoUnderHarderMittens()
    {
        // The cactus hits harder, with 300 against 100, and decides the damage. The stun gun still
        // fixes the next throw at one step.
        Give(0, new CactusBuff(300, OneSlot, 0));
        Give(0, new StunGunBuff(2, 100, OneSlot, 0));
        foreach (var action in Player(0).OnOtherPlayerPassBy(Model, Player(1))!) action.ExcuteOutside(Model);
        Assert.Equal((700, 1), (Life(1), Player(1).diceBuffQueue.Single().StepsOf(Player(1))));
    }

    [Fact]
    public void AnyEnemysAwakeSecretStopsAStepCard()
    {
        // The secret belongs to player 2 although the card is aimed at player 1. It is used up,
        // and the card costs its user no life. The second use meets no secret: the user loses 100
        // and the target's throw is fixed.
        Give(2, new AwakeBuff());
        Use(Card<OneStepCard>(10), target: 1);
        Assert.Equal((1000, 0, 0), (Life(0), Buffs(2).Count(), Player(1).diceBuffQueue.Count));
        Use(Card<OneStepCard>(10), target: 1);
        Assert.Equal((900, 1), (Life(0), Player(1).diceBuffQueue.Count));
    }

    [Fact]
    public void ATimeBombGoesOnWithTheStepCountedAndGoesOffWithItsLast()
    {
        // The bomb starts with three steps. The first leaves two, and the second, next to player
        // 1, leaves one and passes the bomb on with that count. His own step then sets it off.
        Give(0, new TimeBombBuff(3, 100, 0, OneSlot, 0));
        Put(1, 3, 0, EDirection.Up);
        Put(2, 3, 3, EDirection.Left);
        void Step()
        {
            // Null means that no buff reacts to the step.
            foreach (var action in Player(0).buffCarrier.OnPlayerMoveThrough(Model) ?? []) action.ExcuteOutside(Model);
        }
        Step();
        Put(0, 3, 0, EDirection.Up);
        Step();
        var passed = Assert.IsType<TimeBombBuff>(Assert.Single(Buffs(1)));
        Assert.Equal((0, 1), (Buffs(0).Count(), passed.stepCount));
        foreach (var action in passed.OnPlayerMoveThrough(Model)!) action.ExcuteOutside(Model);
        // Nobody in the area is spared, and the walk ends.
        Assert.True(Life(0) < 1000 && Life(1) < 1000 && Life(2) == 1000);
    }

    [Fact]
    public void AHelmetWardsOffTheHitThatWakesItAndIsAsleepAgainWhenThatIsTakenBack()
    {
        // The first hit is halved to 50 and changes the sustain rule from Infinity to
        // EnemyTurnEnd, which is how the test sees that the helmet is awake. The second is halved
        // too.
        Give(1, new HelmetBuff(50));
        var hit = new ReceiveDamageDA(1, Hit(0));
        hit.ExcuteOutside(Model);
        Assert.Equal((950, EBuffSustainRule.EnemyTurnEnd), (Life(1), Buffs(1).Single().buffSustainRule));
        new ReceiveDamageDA(1, Hit(0)).ExcuteOutside(Model);
        Assert.Equal(900, Life(1));
        // This is the hit that woke the helmet, so taking it back has to restore the sleeping
        // state.
        hit.UndoOutside(Model);
        Assert.Equal(EBuffSustainRule.Infinity, Buffs(1).Single().buffSustainRule);
    }

    [Fact]
    public void AHitTellsWhatHasReducedIt()
    {
        Give(1, new HelmetBuff(30));
        Give(1, new WallBuff(2, 15, EBuffType.None, casterIndex: 1));
        // The first hit finds the helmet asleep and the second finds it awake; both must report
        // the same shares. The percentages add up to 45 and leave 55, where multiplying them would
        // leave 59.5.
        foreach (var _ in (int[])[1, 2])
        {
            var hit = new ReceiveDamageDA(1, Hit(0));
            hit.ExcuteOutside(Model);
            Assert.Equal(55, hit.finalDamage!.getFinalValue());
            var shares = hit.finalDamage.defenceShares!.Select(static share => (share.Buff.name, share.Percent)).Order();
            Assert.Equal([(nameof(HelmetBuff), -30), (nameof(WallBuff), -15)], shares);
        }
        // A helmet sleeps in its holder's own turn.
        Give(0, new HelmetBuff(40));
        var own = new ReceiveDamageDA(0, Hit(1));
        own.ExcuteOutside(Model);
        Assert.Empty(own.finalDamage!.defenceShares!);
    }

    [Fact]
    public void RevengeThrowsAShareBackOnce()
    {
        Give(1, new ReflectDamageBuff(50));
        // Half of 33 is 16.5, cut to 16. The second hit costs the holder another 33 but throws
        // nothing back, as the secret is used up.
        new ReceiveDamageDA(1, Hit(0, 33)).ExcuteOutside(Model);
        new ReceiveDamageDA(1, Hit(0, 33)).ExcuteOutside(Model);
        Assert.Equal((1000 - 16, 1000 - 66), (Life(0), Life(1)));
    }

    /// <summary>A guard strikes as its owner's turn begins, when the player before still counts as current.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void BetweenTurnsSecretsAnswerWhoeverHit(int playerBefore)
    {
        Give(1, new ReflectDamageBuff(50));
        Give(1, new HelmetBuff(50));
        // Ends the turn of the player before without starting the next one, which puts the model
        // between turns.
        new SomeoneTurnEndDA(playerBefore).ExcuteOutside(Model);
        var hit = new ReceiveDamageDA(1, Hit(0));
        hit.ExcuteOutside(Model);
        // The helmet halves 100 to 50, and half of that, 25, is thrown back at player 0.
        Assert.Equal((975, 950, 1000), (Life(0), Life(1), Life(2)));
        // The helmet reduced only the first hit.
        var thrownBack = hit.subActions.OfType<ReceiveDamageDA>().Single(action => action.playerIndex == 0);
        Assert.Empty(thrownBack.finalDamage!.defenceShares ?? []);
    }

    /// <summary>A friend's bus or bomb may hit the holder, and so may the trap of an enemy who has left the board.</summary>
    [Theory]
    [InlineData(2, EPlayerStatus.Alive)]
    [InlineData(0, EPlayerStatus.Death)]
    public void SecretsAnswerOnlyLivingEnemies(int attacker, EPlayerStatus status)
    {
        // Player 2 is of the holder's own side, and player 0 is an enemy but dead. In both rows
        // the hit costs its full 100, both secrets stay, and the attacker keeps the card in the
        // deck.
        Give(1, new ReflectDamageBuff(50));
        Give(1, new PickpocketSecretBuff(1, 1));
        Player(attacker).status = status;
        Player(attacker).slotDeck.deck.Add(Card<BasicMissileCard>(10));
        new ReceiveDamageDA(1, Hit(attacker)).ExcuteOutside(Model);
        Assert.Equal((900, 1000, 2, 1), (Life(1), Life(attacker), Buffs(1).Count(), Player(attacker).slotDeck.deck.Count));
    }

    [Fact]
    public void ALostWayIsAPlainBadEffectToOtherCards()
    {
        // Player 0 is the caster here and holds a secret that takes bad gods. It must not react,
        // since the lost way is counted as a negative effect and not as a god.
        Give(0, new AllayGodBuff());
        foreach (var action in Player(1).buffCarrier.AddBuff(new LostWayBuff(0, 2, OneSlot, 10), Model, casterIndex: 0, shouldExclusive: true))
            action.ExcuteOutside(Model);
        Assert.IsType<AllayGodBuff>(Assert.Single(Buffs(0)));
        Assert.Equal((1, 0), (Player(1).buffCarrier.GetSomeTypeBuffCount([EBuffUtilityType.Negative]), Player(1).buffCarrier.GetPossessedGodCount()));
    }

    [Fact]
    public void NobodyIsOfferedAWonderWhoHasDiedOnItsSite()
    {
        // The hit of 5000 comes first and kills a player with 1000 life, so the offer after it
        // must drop out of the executed actions and not change the model's state.
        var arrival = new Missile_GroupDA(0, 0, [new ReceiveDamageDA(1, Hit(0, 5000)), new SelectBuildWonderDA(1, 1, [], 0, canCancel: true)]);
        arrival.ExcuteOutside(Model);
        Assert.IsType<ReceiveDamageDA>(Assert.Single(arrival.subActions));
        Assert.NotEqual(EBattleModelState.AcceptBuildingWonder, Model.modelState);
    }

    [Fact]
    public void ABlownUpBombIsStrongerAndComesBackAsItWas()
    {
        new CreateNPCAtPosDA(new(3, 3), new BasicBombNPC(Hit(0), OneSlot, 3), 0, 1).ExcuteOutside(Model);
        Put(1, 3, 3, EDirection.Left);
        // The 200 is a percentage: the bomb of 100 does 200 damage and leaves 800. Taking the
        // actions back has to restore the bomb's own value as well as the life.
        var actions = Use(CardOn<BlowUpCard>(new(EDistanceRule.RectangleDistance, 1), 0, 0, 200), x: 3, y: 3);
        Assert.Equal(800, Life(1));
        foreach (var action in Enumerable.Reverse(actions)) action.UndoOutside(Model);
        var bomb = (BasicBombNPC)Model.mapData.getSlot(3, 3)!.slotNPC!;
        Assert.Equal((100, EDamageSourceType.Missile, 1000), (bomb.damageData.originValue, bomb.damageData.damageSource, Life(1)));
    }

    [Fact]
    public void ABusRunsOverWhoeverStandsOnItsWay()
    {
        // The bus goes two slots, from (0, 0) to (2, 0). Player 1 at (1, 0) is on its way, and
        // player 2 at (3, 0) is beyond its end. The driver pays 100 life.
        Put(1, 1, 0, EDirection.Right);
        Put(2, 3, 0, EDirection.Up);
        Use(CardOn<BusCard>(new(EDistanceRule.Front, 0), 2, 10, 0, 50), target: 0);
        Assert.Equal("(2,0) Right", Place(0));
        Assert.Equal((900, true, 1000), (Life(0), Life(1) < 1000, Life(2)));
    }

    /// <summary>An enemy who keeps gods away, or frightens them off, doesn't touch it.</summary>
    [Fact]
    public void TheBonusOfAFastRideIsNoSpirit()
    {
        Give(1, new AllayGodBuff());
        // The 20 raises the attack to 120 percent through a buff that isn't counted as a god, so
        // the enemy's secret stays unused.
        Use(CardOn<BusCard>(new(EDistanceRule.Front, 1), 0, 0, 20));
        Assert.IsType<AllayGodBuff>(Assert.Single(Buffs(1)));
        Assert.Equal((120, 0), (Player(0).GetAllRatio(EDamageSourceType.Other).attackPercentage, Player(0).buffCarrier.GetPossessedGodCount()));
    }

    [Fact]
    public void AThiefWhomTheVictimHasKilledStaysDead()
    {
        // The card takes 100 from the victim, and half of it, 50, comes back, more than the
        // thief's 40. Whatever the card does after that must not lift him above 0.
        Player(0).currentLife = 40;
        Give(1, new ReflectDamageBuff(50));
        Use(Card<TakeMoneyCard>(100), target: 1);
        Assert.Equal((0, 900), (Life(0), Life(1)));
    }

    [Fact]
    public void WhoeverBlowsUpAnEnemysSlotGetsTheNewBomb()
    {
        new CreateNPCAtPosDA(new(3, 3), new BasicBombNPC(Hit(0), OneSlot, 3), 0, 1).ExcuteOutside(Model);
        Put(1, 3, 3, EDirection.Left);
        // The slot's bomb was there before and player 1 is the target, yet the new card has to go
        // to player 0, who used this one.
        var bombs = Use(CardOn<BlowUpCard>(new(EDistanceRule.RectangleDistance, 1), 1, 1, 100), target: 1, x: 3, y: 3).OfType<GainOneCardDA>();
        Assert.Equal(0, Assert.Single(bombs).playerIndex);
    }

    /// <summary>The caster's turn in which it is played isn't one of them.</summary>
    [Fact]
    public void AStinkLastsAsManyTurnsOfOthersForTheCaster()
    {
        Use(CardOn<IncludeSelfPoisonCard>(OneSlot, 10, 2, 25));
        // The caster gets 3 where the others get 2, because the end of the current turn already
        // takes one from his count.
        Assert.Equal([3, 2, 2], Model.players.Select(static player => player.buffCarrier.buffDictionary.Values.Single().RoundCount));
    }

    [Fact]
    public void ATrainTakesEverybodyAlongButThoseAtItsEnd()
    {
        // The train runs from (0, 0) to (3, 0) and picks up player 1 on the way. Player 2 is at
        // the end already, so no move is shown for him.
        Put(1, 1, 0, EDirection.Right);
        Put(2, 3, 0, EDirection.Up);
        var actions = Use(CardOn<TrainCard>(new DistanceStruct(EDistanceRule.Front, 3)));
        Assert.Equal([0, 1], actions.OfType<ShowToPosDA>().Select(shown => shown.playerIndex));
        Assert.All(Model.players, player => Assert.Equal("(3,0)", $"{player.currentSlot}"));
    }

    [Fact]
    public void AnAdvancePaysEachTurnOnce()
    {
        int Round(int round) => ManaExcelManager.Instance.GetManaGained(round);
        var last = GameDefinitions.Instance.GAME_MAX_ROUND;
        // One round before the last, three payments reach past the end of the game; what lies
        // beyond is paid at the last round's rate. A second advance adds neither mana nor a buff.
        Model.turnCount = last - 1;
        Use(Card<CashAdvanceCard>(3));
        Assert.Equal(50 + Round(last - 1) + 2 * Round(last), Player(0).currentMana);
        Use(Card<CashAdvanceCard>(3));
        Assert.Equal((50 + Round(last - 1) + 2 * Round(last), 1), (Player(0).currentMana, Buffs(0).Count()));
    }

    [Fact]
    public void AbsorbingHealsForEachBuffThatItTakes()
    {
        for (var i = 0; i < 3; i++) Give(1, new WallBuff(2, 10, EBuffType.None, 1));
        Player(0).currentLife = 500;
        // The 2.5 is cut to two buffs, so one of the three walls is left. Two healings of 30 lift
        // 500 to at least 560.
        Use(Card<AbsorbCard>(2.5f, 30), target: 1);
        Assert.Single(Buffs(1));
        Assert.InRange(Life(0), 560, 600);
    }

    [Fact]
    public void ASecurityRobotSweepsItsWayAndWalksOn()
    {
        // Three steps take the robot over the road block at (2, 0) to the corner at (3, 0), where
        // it turns up. The enemy there is hurt, but not its owner, who stands where it starts.
        new CreateNPCAtPosDA(new(2, 0), new RoadBlockNPC(), 1, 1).ExcuteOutside(Model);
        Put(1, 3, 0, EDirection.Up);
        Use(Card<SecurityRobotCard>(3, 40, 1), x: 0);
        var robot = Assert.IsType<SecurityRobotNPC>(Model.mapData.getSlot(3, 0)!.slotNPC);
        Assert.Equal((EDirection.Up, null), (robot.currentDirection, Model.mapData.getSlot(2, 0)!.slotNPC));
        Assert.True(Life(1) < 1000 && Life(0) == 1000);
    }

    [Fact]
    public void ARobotThatAnotherHasSweptAwayWalksNoMore()
    {
        // The first robot walks two slots and ends on the second one's place, sweeping it away. If
        // the second still took its walk, a robot would stand at (3, 0).
        foreach (var (x, range) in new[] { (0, 2), (2, 1) })
        {
            var robot = new SecurityRobotNPC(new(EDamageSourceType.DirectDamage), 3, EDirection.Right, new(EDistanceRule.Front, range));
            new CreateNPCAtPosDA(new(x, 0), robot, 0, 1).ExcuteOutside(Model);
        }
        foreach (var walk in Model.OnTurnStartLate(0)!) walk.ExcuteOutside(Model);
        Assert.Equal(["(2,0)"], Model.mapData.GetAllSlots().Where(slot => slot.slotNPC != null).Select(slot => $"{slot}"));
    }

    [Fact]
    public void FireSparesOccupiedSlotsAndPortals()
    {
        // The area around (3, 3) takes in the portal at (3, 2), the player's slot and (2, 3), so
        // fire is left with the last one.
        Model.mapData.getSlot(3, 2)!.slotEffect = new MapSlotEffect_Portal();
        Put(1, 3, 3, EDirection.Left);
        Use(CardOn<TrapFireCard>(new(EDistanceRule.RectangleDistance, 1), 10, 2), x: 3, y: 3);
        Assert.Equal(["(2,3)"], Model.mapData.GetAllSlots().Where(slot => slot.slotNPC != null).Select(slot => $"{slot}"));
    }

    [Fact]
    public void ABuffOfSomebodyWhoHasJustDiedIsLeftAlone()
    {
        Give(1, new HelmetBuff(50));
        // The change is made while the buff exists and executed after the player has lost slot and
        // buffs. Neither doing nor undoing it may throw or bring the buff back.
        var change = new ModifyBuffDA(1, Buffs(1).Single().BuffId, [1], null);
        Player(1).currentSlot = null;
        Player(1).buffCarrier.buffDictionary = [];
        change.ExcuteOutside(Model);
        change.UndoOutside(Model);
        Assert.Empty(Buffs(1));
    }

    [Fact]
    public void AMeteorFallsOnEverybodyOnce()
    {
        // Two players share a slot. A meteor for each of them, hitting all who stand there, would
        // strike both twice. The caster isn't spared either.
        Put(1, 3, 0, EDirection.Up);
        Put(2, 3, 0, EDirection.Up);
        var meteors = Use(CardOn<MeteoriteCard>(new(EDistanceRule.FullMap, 0), 100, 1)).OfType<Missile_GroupDA>();
        Assert.Equal([0, 1, 2], meteors.SelectMany(static meteor => meteor.subActions).OfType<ReceiveDamageDA>().Select(static hit => hit.playerIndex).Order());
    }

    [Fact]
    public void AWolfBitesWhoeverStandsWhereItStarts()
    {
        Put(1, 1, 0, EDirection.Right);
        // The wolf starts on (1, 0), which is the enemy's slot, and runs on from there. The
        // starting slot has to count both for the forecast and for the bite.
        var wolf = CardOn<WolfCard>(new(EDistanceRule.Front, 2), 2, 100);
        Assert.True(wolf.IsEffectiveAt(Model, new() { casterIndex = 0, targetSlot = new(1, 0) }));
        Player(0).activeSkillCard = new();
        Use(wolf, x: 1);
        Assert.True(Life(1) < 1000 && Life(0) == 1000);
    }

    [Fact]
    public void ABathFreesAFriendFromIceAndFixedThrows()
    {
        // Moves player 1 to the first player's side, so that he counts as a friend.
        Player(1).info.belongRace = 0;
        Give(1, new FreezeBuff(1));
        Player(1).diceBuffQueue = new([new(0)]);
        var bath = Card<ClearSelfCard>();
        // Exactly one input is offered for him, so an AI finds this use as well.
        Assert.Single(bath.GetAllPossibleInput(Model, new() { targetPlayerIndex = 1 }));
        Use(bath, target: 1);
        Assert.Equal((0, 0), (Buffs(1).Count(), Player(1).diceBuffQueue.Count));
    }

    [Theory]
    [InlineData(1, 70)]
    [InlineData(2, 50)]
    public void WallsAddUpButHalfOfAHitGetsThrough(int walls, int passed)
    {
        // One wall of 30 lets 70 through. Two would take 60, but the reduction stops at 50.
        for (var i = 0; i < walls; i++) Use(Card<WallCard>(30, 2));
        var hit = new ReceiveDamageDA(0, Hit(1));
        hit.ExcuteOutside(Model);
        Assert.Equal(passed, hit.finalDamage!.getFinalValue());
    }

    [Fact]
    public void MissionsCountAPartyCardAsTheCardThatItCopies()
    {
        const int PartyMissile = 5002;
        var reports = new List<string>();
        Model.OnAddMissionProgress = (_, rule, _, param) => reports.Add($"{rule} {param}");
        var card = Model.GetCardDataByID(PartyMissile, 1);
        // The deck gives the card its control index, which the input below needs.
        Player(0).slotDeck.AddAdditionalCard_ToDeckTop(card);
        new PlayCardDA(new() { casterIndex = 0, controlIndex = card.controlIndex }, card).ExcuteOutside(Model);
        // The special report names card 2, whose copy the party card is, and not its own id 5002.
        Assert.Equal(["UseCard_Special 2", "UseCard_Any None", "UseCard_WithRarity normal"], reports);
    }
}
