/*
 * Checks what the server pays for tutorial step codes and which codes it refuses. Each case logs a
 * player in on a server of its own, sends TutorialCheatRequest and compares the balance or the
 * refusal code.
 */
namespace ZarnGame;

public sealed class TutorialStepTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// The numbers are the money and diamonds gained. Steps that pay neither are listed as well,
    /// since they too must be refused the second time.
    /// </summary>
    [Theory]
    [InlineData("Arena2_Story_GetReward", 0, 0)]
    [InlineData("FinishBattle_Skip", 0, 20)]
    [InlineData("FinishBattle_2_Skip", 0, 0)]
    [InlineData("Tutorial_Battle_3", 0, 0)]
    [InlineData("FinishChangeName", 200, 10)]
    [InlineData("FinishEconomic_Skip", 25, 0)]
    [InlineData("LevelupCard_Before", 25, 0)]
    [InlineData("MixTutorial_GetReward", 200, 10)]
    [InlineData("NewbieShopBonus", 0, 0)]
    [InlineData("QuibSkinBonus", 0, 0)]
    [InlineData("TimeLimitShopBonus", 0, 0)]
    public void AStepIsPaidOnceEvenIfTheSenderAsksNotToRecordIt(string code, int money, int diamonds)
    {
        var ann = server.LogIn();
        var before = ann.Player;
        ann.Do(new TutorialCheatRequest(code, skipFlag: false));

        Assert.Equal((money, diamonds), (ann.Player.AccountMoney - before.AccountMoney, ann.Player.AccountDiamond - before.AccountDiamond));
        // If a client could clear the step's flag, it could be paid again, which the next line
        // tries.
        Assert.Equal(GameOPResultCode.UnknowError, ann.Refusal(new SetPlayerFlagRequest(code, "", isClearFlag: true)));
        Assert.Equal(GameOPResultCode.FlagIsExist, ann.Refusal(new TutorialCheatRequest(code, skipFlag: false)));
    }

    [Theory]
    [InlineData("GetAllItems")]
    [InlineData("GetAllDecos")]
    [InlineData("FLAG_NAME")]
    [InlineData(null)]
    public void GrantsForTestersAndUnknownCodesAreRefused(string? code) =>
        Assert.Equal(GameOPResultCode.ThisFunctionIsNotExist, server.LogIn().Refusal(new TutorialCheatRequest(code, skipFlag: true)));

    [Theory]
    [InlineData("FinishChangeName")]
    [InlineData("FinishEconomic_Skip")]
    [InlineData("Tutorial_Battle_3")]
    public void ANewPlayerGetsNothingFromTheStepsOfEarlierTutorials(string code)
    {
        var ann = server.LogIn();
        // The three codes are accepted in the first test; with the newest tutorial type they have
        // to count as unknown, while FinishBattle_Skip still works.
        ann.Change(static data => data.playerDBEntity!.tutorialType = GameDefinitions.NewestTutorial);

        Assert.Equal(GameOPResultCode.ThisFunctionIsNotExist, ann.Refusal(new TutorialCheatRequest(code)));
        ann.Do(new TutorialCheatRequest("FinishBattle_Skip"));
    }

    [Fact]
    public void SkippingTheDeckLessonTakesTheChestAndLeavesTheDeckPlayable()
    {
        var ann = server.LogIn();
        ann.Do(new TutorialCheatRequest("FinishBattle_Skip"));
        // Read between the two steps, so that a change of hero by the second one would show.
        var hero = ann.Data.playerDeck!.Values.First().CharacterCardId;
        ann.Do(new TutorialCheatRequest("FinishEconomic_New_Skip"));

        Assert.Empty(ann.Data.playerChest ?? []);
        Assert.Equal((75, hero), (ann.Player.AccountMoney, ann.Data.playerDeck!.Values.First().CharacterCardId));
        // FinishBattle_Skip pays 20 diamonds, so a rest of at most 19 means that the second step
        // has spent some.
        Assert.InRange(ann.Player.AccountDiamond, 0, 19);
    }
}
