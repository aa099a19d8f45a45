/*
 * Tests a skill that lays fire, a passive that turns fire damage into mana, and a smash that grows
 * with the target's weakness.
 */
namespace ZarnGame;

public class KorrinelTests : SkillFixture
{
    [Fact]
    public void FireClearsAndTakesTheFreeSlots()
    {
        var bomb = new BasicBombNPC(new DamageData { originValue = 100, casterIndex = 0 }, new(EDistanceRule.RectangleDistance, 3), 3);
        Apply([new CreateNPCAtPosDA(new(3, 3), bomb, 1, 1)]);
        Model.mapData.getSlot(3, 2)!.slotEffect = new MapSlotEffect_Portal();
        Put(1, 2, 3, EDirection.Left);
        var actions = Use(Skill<Korrinel_ChCard>(new DistanceStruct(EDistanceRule.RectangleDistance, 1), 10), x: 3, y: 3);
        // The portal on (3,2) and player 1 on (2,3) keep the neighbouring slots from being free.
        Assert.Equal([1, 1, 1], actions.Select(static group => group.subActions.Count));
        Assert.IsType<TrapFireKorrinelNPC>(Model.mapData.getSlot(3, 3)!.slotNPC);
        // The bomb reaches this far, so full life shows that it was removed without going off.
        Assert.Equal(1000, Life(1));
    }

    [Fact]
    public void TrapFireGivesHerManaForLittleLife()
    {
        Passive<Korrinel_PassiveBuff>(0, 50, 6);
        void Burn(EDamageSourceType source) => Apply([new ReceiveDamageDA(0, new DamageData(source) { originValue = 100, canBeAmplifie = false })]);
        Burn(EDamageSourceType.Bomb);
        Assert.Equal((900, 50), (Life(0), Player(0).currentMana));
        Burn(EDamageSourceType.TrapFire);
        // Fire does half of its 100 and gives 6 mana, while the bomb before did full damage and
        // gave none.
        Assert.Equal((850, 56), (Life(0), Player(0).currentMana));
    }

    [Fact]
    public void BruisesOfTheWayMakeTheSmashHarder()
    {
        Passive<Korrinel_KungFu_PassiveBuff>(0, 10);
        // This has to come before player 1 is moved away, since they still share a slot here.
        for (var i = 0; i < 2; i++) Apply(Player(0).OnPlayerMoveThrough(Model));
        Assert.Equal(2, Korrinel_KungFu_ChCard.GetEnemyWeakCount(Player(1)));
        Put(1, 3, 0, EDirection.Up);
        var actions = Use(Skill<Korrinel_KungFu_ChCard>(20, 5, 2), target: 1);
        // The base of 20 grows by 5 for each of the two weaknesses.
        Assert.Equal(30, actions.OfType<ReceiveDamageDA>().Single().damage.originValue);
        Assert.Equal("(2,0) Right", Place(0));
        Assert.Equal("(3,2) Up", Place(1));
    }
}
