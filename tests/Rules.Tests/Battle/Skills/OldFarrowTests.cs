/*
 * Tests skills that call spirits as buffs, how long those stay, and that a use without a target
 * costs nothing.
 */
namespace ZarnGame;

public class OldFarrowTests : SkillFixture
{
    [Theory]
    [InlineData(0, typeof(GodAngelBuff))]
    [InlineData(0.5, typeof(GodWealthBuff))]
    [InlineData(0.99, typeof(GodFortuneBuff))]
    public void TheFarmerCallsOneOfThreeGods(double chance, Type spirit)
    {
        var skill = Skill<OldFarrow_BattleFarmer_ChCard>(3);
        Use(skill, random: [0.7, chance]);
        Use(skill, random: [0.7, chance]);
        // The second call must not stack: there is one buff, with 3 rounds and not 6.
        var buff = Assert.Single(Buffs(0));
        Assert.Equal((spirit, 3), (buff.GetType(), buff.RoundCount));
    }

    [Fact]
    public void GoodSpiritsStayLongerWithHim()
    {
        Passive<OldFarrow_PassiveBuff>(0, 2);
        Use(Skill<OldFarrow_ChCard>(3, 100, 5), target: 0);
        Give(0, new GodPoorBuff(1, 3, 10));
        // Skip passes over the passive itself. The good spirit gets 3 + 2 rounds, the poor one
        // keeps its 3.
        Assert.Equal([5, 3], Buffs(0).Skip(1).Select(spirit => spirit.RoundCount));
    }

    [Fact]
    public void WithoutAPlayerToHelpTheSkillStaysReady()
    {
        var skill = Skill<OldFarrow_ChCard>(3, 100, 5);
        Assert.Null(skill.UseActiveSkill(FakeBattleController.For(Model), new UsingCardInput { targetPlayerIndex = 7 }));
        // A use that returns null must not start the cooldown.
        Assert.True(skill.IsSkillUsable);
    }
}
