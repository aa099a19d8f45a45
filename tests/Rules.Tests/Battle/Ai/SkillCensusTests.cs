namespace ZarnGame;

public class SkillCensusTests
{
    /// <summary>Half of the battles are on the board with forks, where estimates take other paths and may fail.</summary>
    [Theory]
    [InlineData(nameof(AIDecisionMakerBase))]
    [InlineData(nameof(AIDecisionMakerBaseV2))]
    [InlineData(nameof(AIDecisionMaker_LimitedCardUsage))]
    [InlineData(nameof(AIDecisionMaker_ML_Base))]
    [InlineData("Pe00001")]
    [InlineData("Pe00003")]
    [InlineData("Pe00004")]
    public void EveryKindOfComputerPlayerUsesEveryHerosSkill(string contestant) => Assert.Empty(ErrorLog.During("", () =>
        Assert.Empty(SkillCensus.FindUnused(contestant, new RandomSetup(Players: 2) { FavoursForks = true }, firstSeed: 0, mostBattles: 40))));

    /// <summary>It tries real moves and has no estimates, so the smallest board shows as much; on forks its searches take minutes.</summary>
    [Fact]
    public void TheLookAheadUsesEveryHerosSkill() => Assert.Empty(ErrorLog.During("", () =>
        Assert.Empty(SkillCensus.FindUnused(nameof(AIDecisionMakerMiniMaxTree), new RandomSetup(Board: 1, Players: 2), firstSeed: 0, mostBattles: 40))));
}
