/*
 * Tests the area and beam skills and the passives around Sorrel, with one passive of Zephine
 * beside them. Skills run through Use, which changes the model and returns the actions, so tests
 * can compare both. Passives are attached to a player by the fixture and show in his ratios or
 * mana.
 */
namespace ZarnGame;

public class SorrelTests : SkillFixture
{
    [Fact]
    public void HerAreaHurtsEnemiesAndHealsHerOwnSide()
    {
        // Player 1 is within range 1 of the caster, and player 2 at (3,3) is out of it and keeps
        // 1000 life.
        Put(1, 1, 0, EDirection.Right);
        Put(2, 3, 3, EDirection.Left);
        Player(0).currentLife = 500;
        var strike = Use(Skill<Sorrel_Witch_ChCard>(new DistanceStruct(EDistanceRule.RectangleDistance, 1), 100, 50, 20.9f, 2));
        Assert.Equal(["1 NormalDamage 100", "0 Heal 50"], Strikes(strike));
        Assert.Equal((true, true, 1000), (Life(0) > 500, Life(1) < 1000, Life(2)));
        // The buff's value 20.9 is cut to 20, not rounded to 21.
        Assert.Equal((20, 2), (Assert.IsType<SorrelWitchAttackBuff>(Assert.Single(Buffs(0))).ATK_Value, Buffs(0).Single().RoundCount));
    }

    /// <summary>
    /// The two start at (2,0) and (3,0). One step brings each one slot nearer, nine steps stop at
    /// the caster's own slot, and no damage still pulls but yields no hit.
    /// </summary>
    [Theory]
    [InlineData(100, 1, "(1,0)", "(2,0)")]
    [InlineData(0, 9, "(0,0)", "(0,0)")]
    [InlineData(100, 0, "(2,0)", "(3,0)")]
    public void HerBeamHurtsAndPullsFriendAndFoe(int damage, int steps, string first, string second)
    {
        Player(1).info.belongRace = 0;
        Put(1, 2, 0, EDirection.Right);
        Put(2, 3, 0, EDirection.Up);
        var actions = Use(Skill<Sorrel_ChCard_Simplize>(new DistanceStruct(EDistanceRule.Front_NoSelf, 3), damage, steps));
        Assert.Equal(damage == 0 ? [] : [$"1 NormalDamage {damage}", $"2 NormalDamage {damage}"], Strikes(actions));
        Assert.Equal((first, second), ($"{Player(1).currentSlot}", $"{Player(2).currentSlot}"));
        Assert.Equal(steps == 0 ? 0 : 2, actions.OfType<New_PlayerStayAtSlotDA>().Count());
    }

    [Theory]
    [InlineData(301, 0)]
    [InlineData(300, 25)]
    public void LowLifeProtectsHerAndStrengthensZephine(int life, int bonus)
    {
        // A maximum of 1000 puts the 30 percent limit at 300, which itself counts as low: 301
        // gives nothing, 300 gives 25.
        Player(0).info.forceMaxLife = 1000;
        var before = Player(0).GetAllRatio(EDamageSourceType.Other);
        Passive<Sorrel_PassiveBuff>(0, 30, 25);
        Passive<Zephine_PassiveBuff>(0, 30, 25);
        Player(0).currentLife = life;
        var after = Player(0).GetAllRatio(EDamageSourceType.Other);
        Assert.Equal((bonus, bonus), (after.defencePercentage - before.defencePercentage, after.attackPercentage - before.attackPercentage));
    }

    [Theory]
    [InlineData(EDamageSourceType.Missile, 54)]
    [InlineData(EDamageSourceType.UseCard, 50)]
    public void TheWitchGainsManaFromWoundsButNotFromThePriceOfCards(EDamageSourceType source, int mana)
    {
        Passive<Sorrel_Witch_PassiveBuff>(0, 4);
        new ReceiveDamageDA(0, new DamageData(source) { originValue = 10, casterIndex = 1 }).ExcuteOutside(Model);
        Assert.Equal(mana, Player(0).currentMana);
    }
}
