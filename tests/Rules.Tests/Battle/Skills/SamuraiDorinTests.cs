/*
 * Checks a strike that is stronger in early rounds, its area variants, and a passive that swaps
 * defence for attack. The first two tests place players on the board and build a skill, which the
 * fixture makes ready and hands to player 0. They then read the returned actions or the life left
 * in the model.
 */
namespace ZarnGame;

/// <summary>Presidor strikes by the same rules.</summary>
public class SamuraiDorinTests : SkillFixture
{
    private static readonly DistanceStruct Ahead = new(EDistanceRule.Front_NoSelf, 2);

    [Theory]
    [InlineData(4, 50)]
    [InlineData(5, 30)]
    public void TheFirstRoundsAddDamage(int round, int damage)
    {
        // With the numbers 30, 20 and 5, round 4 gives 30 + 20 = 50 and round 5 already gives the
        // bare 30.
        Model.turnCount = round;
        Put(1, 1, 0, EDirection.Right);
        Put(2, 2, 0, EDirection.Right);
        // Hits may hang under another action, so each action is counted with its direct
        // subActions, one level deep.
        int Struck(CharacterActiveSkillCardBase skill) => Use(skill, target: 1).SelectMany(static action => action.subActions.Prepend(action))
            .OfType<ReceiveDamageDA>().Count(hit => hit.damage.originValue == damage && hit.damage.casterIndex == 0);
        Assert.Equal(1, Struck(Skill<SamuraiDorin_ChCard>(30, 20, 5)));
        Assert.Equal(2, Struck(Skill<SamuraiDorin_ChCard_Simplize>(Ahead, 30, 20, 5)));
        Assert.Equal(2, Struck(Skill<Presidor_ChCard_Simplize>(Ahead, 30, 20, 5)));
        Assert.Equal("(0,0) Right", Place(0));
    }

    [Fact]
    public void AnAllyAheadIsReachedButNotHit()
    {
        var axe = Skill<Presidor_ChCard_Simplize>(Ahead, 30);
        Assert.False(axe.IsEffective(Model, Player(0)));
        Put(1, 1, 0, EDirection.Right);
        Player(1).info.belongRace = 0;
        Assert.True(axe.IsEffective(Model, Player(0)));
        Use(axe);
        Assert.Equal(1000, Life(1));
    }

    [Fact]
    public void DorinTradesDefenceForAttack()
    {
        var passive = Passive<SamuraiDorin_PassiveBuff>(0, 10, 15);
        var ratios = Player(0).GetAllRatio(EDamageSourceType.Other);
        Assert.Equal((110, -15), (ratios.attackPercentage, ratios.defencePercentage));
        var text = passive.GetRealDesc(Player(0), Model);
        Assert.True(text.Contains("+10") && text.Contains("-15"), text);
    }
}
