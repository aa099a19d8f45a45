/*
 * Tests a lion that appears on a slot and runs two slots ahead, in a full and a simple form, and
 * when the AI is offered the skill. Player 1 is a friend and player 2 an enemy throughout, and
 * Victims lists who was hit, in order.
 */
namespace ZarnGame;

public class ZephineTests : SkillFixture
{
    private static readonly DistanceStruct Ahead = new(EDistanceRule.Front, 2);

    /// <summary>
    /// xUnit builds a new instance for each test case, so every case starts from these places.
    /// </summary>
    public ZephineTests()
    {
        // A friend and an enemy where the lion appears, and both again one slot on.
        Player(1).info.belongRace = 0;
        Put(1, 1, 0, EDirection.Right);
        Put(2, 1, 0, EDirection.Right);
    }

    /// <summary>
    /// The lion appears at (1,0). There it hits friend and enemy alike, one slot on it hits the
    /// enemy alone, and on the caster's slot behind it nobody.
    /// </summary>
    [Theory]
    [InlineData(1, "1 2")]
    [InlineData(2, "2")]
    [InlineData(0, "")]
    public void TheLionSparesAFriendOnlyWhileItRuns(int x, string hit)
    {
        Put(1, x, 0, EDirection.Right);
        Put(2, x, 0, EDirection.Right);
        Assert.Equal(hit, Victims(Use(Skill<Zephine_ChCard>(Ahead, 100), x: 1)));
    }

    [Fact]
    public void RoundACornerTheLionFollowsTheTrack()
    {
        Put(1, 3, 1, EDirection.Up);
        Put(2, 3, 3, EDirection.Left);
        Assert.Equal("1 2", Victims(Use(Skill<Zephine_ChCard>(Ahead, 100), x: 3, y: 1)));
    }

    [Fact]
    public void TheSimpleLionHitsNobodyWhereItAppears()
    {
        var skill = Skill<Zephine_ChCard_Simplize>(Ahead, 100);
        Assert.Equal("", Victims(Use(skill, x: 1)));
        var expected = new UsingCardInput { targetSlot = new(1, 0) };
        skill.PreExecuteAtModel(Model, expected);
        Assert.Equal((1000, 1000), (Life(1), Life(2)));
        Assert.Equal("2", Victims(Use(skill)));
    }

    [Fact]
    public void TheAiWaitsForAnEnemyAhead()
    {
        var skill = Skill<Zephine_ChCard>(Ahead, 100);
        Assert.Single(skill.GetAllPossibleInput(Model, new UsingCardInput { targetSlot = new(0, 0) }));
        // At (0,1) the enemy stands behind the caster, and the friend still ahead at (1,0) is no
        // reason to offer the skill.
        Put(2, 0, 1, EDirection.Right);
        Assert.Empty(skill.GetAllPossibleInput(Model, new UsingCardInput { targetSlot = new(0, 0) }));
    }

    private static string Victims(List<DisplayActionBase> actions) => string.Join(' ', actions.OfType<ReceiveDamageDA>().Select(hit => hit.playerIndex));
}
