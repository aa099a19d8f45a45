/*
 * Tests a skill that takes a share of life and mana around the hero, and a passive that saves him
 * from a deadly hit. The skill can be used once when isFromDeck is set, but again and again as a
 * found card. The passive changes its own sustain rule when it triggers, so the tests read that
 * rule as well as his life.
 */
namespace ZarnGame;

public class GravosTests : SkillFixture
{
    /// <summary>
    /// Neither boosts nor defence apply, so the value arrives unchanged; the action is returned so
    /// that a test can undo it.
    /// </summary>
    private ReceiveDamageDA Hit(int value, EDamageType type = EDamageType.NormalDamage)
    {
        var hit = new ReceiveDamageDA(0, new DamageData(EDamageSourceType.Missile)
        {
            damageType = type, originValue = value, casterIndex = 1, canBeAmplifie = false, canBeDefense = false,
        });
        hit.ExcuteOutside(Model);
        return hit;
    }

    [Theory]
    [InlineData(400, 500)]
    [InlineData(1000, 450)]
    public void HeTakesAShareFromEverybodyOnce(int ownMaxLife, int left)
    {
        Player(0).info.forceMaxLife = ownMaxLife;
        Player(1).currentLife = 900;
        Player(0).currentLife = 300;
        Put(2, 3, 3, EDirection.Left);
        var skill = Skill<Gravos_ChCard>(new DistanceStruct(EDistanceRule.RectangleDistance, 1), 50, 30);
        skill.isFromDeck = true;
        Use(skill);
        // Half of 300 leaves him 150. Half of 900 would be 450, but his maximum life caps the loss
        // at 400 in the first case. Player 2 is out of reach.
        Assert.Equal((150, left, 1000), (Life(0), Life(1), Life(2)));
        // Mana falls by 30 percent, from 50 to 35.
        Assert.Equal((35, 35, 50), (Player(0).currentMana, Player(1).currentMana, Player(2).currentMana));
        Assert.Empty(Use(skill));
    }

    /// <summary>It would lie on the other found cards for the rest of the battle.</summary>
    [Fact]
    public void FoundAsACardItWorksHoweverOftenSomebodyFindsIt()
    {
        var own = Skill<Gravos_ChCard>(new DistanceStruct(EDistanceRule.RectangleDistance, 1), 50, 0);
        own.isFromDeck = true;
        var found = own.Clone();
        found.isFromDeck = false;
        foreach (var skill in (AbstractZarnCardBase[])[found, own, found]) Use(skill);
        // Three uses halve 1000 to 500, 250 and 125; a refused one would leave 250.
        Assert.Equal(125, Life(0));
    }

    [Fact]
    public void HisSkillNeverComesBack()
    {
        var skill = Skill<Gravos_ChCard>();
        skill.CD = 2;
        skill.ResetCD(1);
        // The rounds run far past the cooldown of 2, so an ordinary skill would be ready again.
        for (var round = 2; round < 15; round++) skill.OnTurnStart(round);
        Assert.True(skill.IsSpent && !skill.IsSkillUsable);
    }

    /// <summary>A guard strikes as its owner's turn begins, right after his own.</summary>
    [Fact]
    public void KilledBetweenTurnsHeIsProtectedUntilHisNext()
    {
        Player(0).info.forceMaxLife = 1000;
        Passive<Gravos_PassiveBuff>(0, 30);
        new SomeoneTurnEndDA(0).ExcuteOutside(Model);
        Hit(5000);
        // His turn has already ended, so the protection must last until his next one starts.
        Assert.Equal(EBuffSustainRule.TurnStart, Buffs(0).Single().buffSustainRule);
    }

    [Fact]
    public void OneDeadlyHitHealsHimAndProtectsHimForTheTurn()
    {
        Player(0).info.forceMaxLife = 1000;
        Player(0).currentLife = 100;
        Passive<Gravos_PassiveBuff>(0, 30);

        var deadly = Hit(5000);
        // The 5000 is not taken; he gains 30 percent of 1000 on top of his 100.
        Assert.Equal(400, Life(0));
        deadly.UndoOutside(Model);
        // Undoing must also arm the passive again, or the next hit would find it already
        // triggered.
        Assert.Equal((100, EBuffSustainRule.Infinity), (Life(0), Buffs(0).Single().buffSustainRule));

        Hit(5000);
        Hit(5000);
        Assert.Equal(400, Life(0));
        Apply(Player(0).buffCarrier.OnTurnEnd(Model));
        Assert.Empty(Buffs(0));
        Hit(5000);
        Assert.Equal(0, Life(0));
    }
}
