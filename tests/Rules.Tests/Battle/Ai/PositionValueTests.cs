/*
 * Checks the numbers AIDecisionMakerBaseV2 gives to a position: wonders, buffs, dangers and
 * directions. GetNowPointForSelfAndEnemy returns its findings in fields of the shared m_mind, such
 * as selfPoint and enemyDieChance. A test must call it again after each change to the model before
 * it reads them.
 */
namespace ZarnGame;

public class PositionValueTests : CardFixture
{
    private readonly AIDecisionMakerBaseV2 m_mind = new();

    public PositionValueTests()
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
    }

    private void Build(int index, int team, int level) =>
        Model.mapData.runtimeWonderObjects[index] = new WonderSundry { index = index, ownRace = team, level = level };

    [Fact]
    public void LaterWondersOfATeamCountLess()
    {
        Build(1, team: 1, level: 1);
        Build(2, team: 0, level: 3);
        Build(3, team: 1, level: 2);
        // The figures fit 200 for level one, 100 for each further level and half the worth for a
        // team's second wonder: 200 + 300 / 2 = 350. The other team's wonder is left out.
        Assert.Equal(200 + 300 / 2f, m_mind.GetWonderValue(Model, Player(1)));

        m_mind.AIPlayer.LevelOneWonderPoint = 300;
        // With 300 for level one, the single level-three wonder comes to 300 + 2 * 100 = 500.
        Assert.Equal(500, m_mind.GetWonderValue(Model, Player(0)));
    }

    /// <summary>What a missile base does to the others speaks for stopping there, and most of all if it kills.</summary>
    [Theory]
    [InlineData(0, 1000, 0)]
    [InlineData(0, 10, 2)]
    [InlineData(1, 1000, 0)]
    public void AStopAtTheOwnWonderIsWorthWhatItsEnemiesLose(int walker, int lifeOfEnemies, float kills)
    {
        Build(1, team: walker, level: 1);
        Model.mapData.runtimeWonderObjects[1].SetWonder(EWonderType.MissileBase, null);
        foreach (var player in Model.players)
        {
            player.currentMana = 0;
            if (player.info.belongRace != walker) player.currentLife = lifeOfEnemies;
        }
        // Measured while the wonder exists but no slot leads to it, so the later gain comes from
        // the stop alone.
        var before = Lead();
        Model.mapData.getSlot(3, 0)!.slotEffect = new MapSlotEffect_Wonder { linkWonderId = 1 };
        Assert.True(Lead() > before);
        // Either side stops there with one throw in six.
        Assert.Equal(kills / 3, m_mind.enemyDieChance, 0.01);

        // Fixes the first player's throw at 3, which makes the stop certain. The chance is a sum
        // over the enemies, so two sure kills give 2, not 1.
        Player(0).diceBuffQueue.Enqueue(new(3));
        // Called only to refresh enemyDieChance; the returned points are not needed here.
        Lead();
        Assert.Equal(kills, m_mind.enemyDieChance);

        // Values the position anew and returns the points of the walker's side, as the mind keeps
        // them from the first player's view.
        float Lead()
        {
            m_mind.GetNowPointForSelfAndEnemy(Model);
            return walker == 0 ? m_mind.selfPoint : m_mind.enemyPoint;
        }
    }

    [Fact]
    public void ADriverLooksFurtherAheadForSomebodyToRunInto()
    {
        Give(0, new CarBuff(1, 100, 0));
        Put(0, 0, 0, EDirection.Right);
        Put(2, 0, 0, EDirection.Right);
        // The baseline has the enemy on the driver's own slot. An enemy six steps ahead must be
        // worth more than that, and one a single step ahead more still.
        var alone = PointsWithEnemyAt(0, 0);
        Assert.True(PointsWithEnemyAt(3, 3) > alone);
        Assert.True(PointsWithEnemyAt(1, 0) > PointsWithEnemyAt(3, 3));

        // Queued only after the comparisons, because it would fix the throw they depend on. With
        // this car buff, a throw of 3 moves 6 slots.
        Player(0).diceBuffQueue.Enqueue(new DiceBuff(3));
        Assert.Equal([6], AbstractAIDecisionMakerFunctions.PossibleMoves(Player(0)));

        float PointsWithEnemyAt(int x, int y)
        {
            Put(1, x, y, EDirection.Right);
            m_mind.GetNowPointForSelfAndEnemy(Model);
            return m_mind.selfPoint;
        }
    }

    [Fact]
    public void ASureThrowKillsForSureOrNotAtAll()
    {
        Player(0).currentLife = 10;
        Player(0).diceBuffQueue.Enqueue(new DiceBuff(2));
        m_mind.GetNowPointForSelfAndEnemy(Model);
        Assert.Equal(0, m_mind.selfDieChance);
        // With no risk and nothing else to count, the points are just the life of 10 times its
        // ratio.
        Assert.Equal(GameDefinitions.Instance.VALUE_HEALTH_RATIO * 10, m_mind.selfPoint, 0.01);

        Player(0).currentLife = 0;
        m_mind.GetNowPointForSelfAndEnemy(Model);
        Assert.Equal(1, m_mind.selfDieChance);
    }

    [Fact]
    public void TheSameBuffIsWorthMoreToTheStrong()
    {
        Give(0, new AllayGodBuff());
        Player(0).info.forceMaxLife = 1000;
        var weak = m_mind.GetBuffValue(Model, Player(0));
        Player(1).info.forceMaxLife = 5000;
        Give(1, new AllayGodBuff());
        // The worth grows in proportion to maximum life: 5000 against 1000 gives five times as
        // much.
        Assert.Equal(5 * weak, m_mind.GetBuffValue(Model, Player(1)));
    }

    [Fact]
    public void LessDefenceIsALoss()
    {
        Give(0, new BreakBuff(2, 30, EBuffType.Break, 1, EBuffUtilityType.Negative));
        Assert.True(m_mind.GetBuffValue(Model, Player(0)) < 0);
    }

    /// <summary>
    /// Changes nothing but the ability to act, so the five percent measured below can have no other
    /// cause.
    /// </summary>
    private sealed class Daze : AbilityBuffBase
    {
        public override bool AbleToControlChar() => false;
    }

    [Fact]
    public void AnEnemyWhoCantActCountsMore()
    {
        m_mind.GetNowPointForSelfAndEnemy(Model);
        var before = m_mind.enemyPoint;
        Give(1, new Daze());
        m_mind.GetNowPointForSelfAndEnemy(Model);
        Assert.Equal(before * 1.05, m_mind.enemyPoint, 0.1);
    }

    [Fact]
    public void AllEquallyGoodWaysAreKept()
    {
        var best = new List<EDirection>();
        m_mind.ChooseMaxValueDirectionForSelf(Model, [EDirection.Right, EDirection.Up], best);
        Assert.Equal([EDirection.Right, EDirection.Up], best);
        // Up is tried last, so a player left facing the last direction tried would be noticed
        // here.
        Assert.Equal(EDirection.Right, Player(0).currentDirection);
    }
}
