/*
 * Tests whether a player meets the unlock condition of a dice skin, which words go with it, and
 * which skin stands in for an unknown id. The shipped content is loaded before each case.
 */
namespace ZarnGame;

public class DiceSkinTests
{
    public DiceSkinTests() => ShippedContent.Load();

    /// <summary>
    /// The player's highest ELO is 1000, so 900 is met and 1100 is not. The trophy words are given
    /// in both cases, not just on refusal.
    /// </summary>
    [Theory]
    [InlineData(EUnlockSkinConditionType.None, 0, true, "")]
    [InlineData(EUnlockSkinConditionType.ShopAndElo, 900, true, "Win 900 trophies first")]
    [InlineData(EUnlockSkinConditionType.ShopAndElo, 1100, false, "Win 1100 trophies first")]
    [InlineData(EUnlockSkinConditionType.Shop, 0, true, "")]
    [InlineData(EUnlockSkinConditionType.Festival, 0, false, "A login gift from the Festival")]
    public void ASkinSaysWhatItAsksFor(EUnlockSkinConditionType condition, int number, bool isMet, string words)
    {
        var player = new PlayerData { playerDBEntity = new PlayerDBEntity { HighestELO = 1000 } };
        var dice = new CustomDiceExcelEntity { unlockDiceConditionType = condition, conditionIntParam = number };

        Assert.Equal(isMet, dice.MeetUnlockCondition(player, out string text));
        Assert.Equal(words, text);
    }

    [Fact]
    public void AnUnknownSkinIsTheUsualOne()
    {
        var usual = CustomDiceExcelManager.Instance.GetDataWithoutException("lost");

        Assert.True(usual.IsDefaultDice);
        Assert.Contains(usual, CustomDiceExcelManager.Instance.GetShowableDices(new PlayerData()));
    }
}
