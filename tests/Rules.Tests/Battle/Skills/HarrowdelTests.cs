/*
 * Tests skills and cards that fire missiles, and the passives that strengthen them. Most tests put
 * player 1 on (3,3), aim there and read the damage inside the missile group, before defence or
 * life come into it. Spot has distance 0, so the aimed slot alone is covered.
 */
namespace ZarnGame;

public class HarrowdelTests : SkillFixture
{
    private static readonly DistanceStruct Spot = new(EDistanceRule.RectangleDistance, 0);

    private static DamageData DamageOf(DisplayActionBase missile) => missile.subActions.OfType<ReceiveDamageDA>().First().damage;

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(1, 3, 4)]
    [InlineData(0, 0, 0)]
    public void EachLevelOfTheBestWonderIsOneMissileMore(int missiles, int level, int fired)
    {
        Model.mapData.runtimeWonderObjects[1] = new() { index = 1, level = level, ownRace = 0 };
        // The other team's level 3 must not count: the first case would otherwise fire four
        // missiles.
        Model.mapData.runtimeWonderObjects[2] = new() { index = 2, level = 3, ownRace = 1 };
        Put(1, 3, 3, EDirection.Left);
        Assert.Equal(fired, Use(Skill<Harrowdel_ChCard>(Spot, 10, missiles), x: 3, y: 3).OfType<Missile_GroupDA>().Count());
    }

    [Fact]
    public void CardsThatHeFoundMakeTheGoldMissileStronger()
    {
        Passive<Harrowdel_Arab_Gentleman_PassiveBuff>(0, 5);
        Put(1, 3, 3, EDirection.Left);
        for (var i = 0; i < 2; i++) Apply(Player(0).buffCarrier.OnUseCard(new(), Model, isFromDeck: false));
        Apply(Player(0).buffCarrier.OnUseCard(new(), Model, isFromDeck: true));
        int Fire() => DamageOf(Use(Skill<Harrowdel_Arab_Gentleman_ChCard>(Spot, 100, 50), x: 3, y: 3).OfType<Missile_GroupDA>().Single()).originValue;
        // Two found cards add 50 each to the base of 100; the card from the deck adds nothing.
        Assert.Equal(200, Fire());
        Apply(Player(0).CreateTurnEndDA(Model));
        // The bonus lasts until the turn ends.
        Assert.Equal(100, Fire());
    }

    [Fact]
    public void CompoundInterestHasNoLimit()
    {
        Passive<Harrowdel_Arab_Gentleman_PassiveBuff>(0, 5, 10);
        for (var i = 0; i < 4; i++) Apply(Player(0).CreateTurnStartDA(Model));
        // Four turn starts give 4 × 5 = 20, gathered in one buff.
        Assert.Equal(20, Buffs(0).OfType<Harrowdel_Arab_Gentleman_AttackBuff>().Single().ATK_Value);
    }

    [Theory]
    [InlineData(125, 12)]
    [InlineData(135, 14)]
    public void HisCardsGrowWithHisLife(int life, int more)
    {
        Player(0).currentLife = life;
        Put(1, 3, 3, EDirection.Left);
        DamageData Fire<T>() where T : AbstractZarnCardBase, new()
        {
            var card = CardOn<T>(Spot, 30, 10);
            card.AttackRatio = 150;
            return DamageOf(Use(card, x: 3, y: 3).OfType<Missile_GroupDA>().Single());
        }
        var (missile, nuke) = (Fire<Harrowdel_MissileCard>(), Fire<Harrowdel_NukeCard>());
        // The ratio of 150 percent lifts the missile's base from 30 to 45 but leaves the nuke's at
        // 30.
        Assert.Equal((45, more, 30, more), (missile.originValue, missile.attackIncValue, nuke.originValue, nuke.attackIncValue));
    }
}
