namespace ZarnGame;

public class SkillCensusTests
{
    /// <summary>Half of the battles are on the board with forks, where estimates take other paths and may fail.</summary>
    [Theory]
    [InlineData(nameof(AIDecisionMakerBase))]
    [InlineData(nameof(AIDecisionMakerBaseV2))]
    [InlineData(nameof(AIDecisionMaker_LimitedCardUsage))]
    [InlineData(nameof(AIDecisionMaker_ML_Base))]
    [InlineData(nameof(AIDecisionMakerMiniMaxTree))]
    [InlineData("Pe00001")]
    [InlineData("Pe00003")]
    [InlineData("Pe00004")]
    public void EveryKindOfComputerPlayerUsesEveryHerosSkill(string contestant) => Assert.Empty(ErrorLog.During("", () =>
        Assert.Empty(SkillCensus.FindUnused(contestant, new RandomSetup(Players: 2) { FavoursForks = true }, firstSeed: 0, mostBattles: 40))));
}
