/*
 * Checks how blessings are offered before a battle and how that choice is written into a replay.
 * `AbsorbWithStartFightData` fills `byPlayersParams` with each player's offers and
 * `byPlayerAllowCount` with how many he may take. `ToJsonString` and `DeserialzeWithString` carry
 * both through the replay text.
 */
namespace ZarnGame;

public class StartRuleTests
{
    private readonly BattleSetting_StartRule rule = new();

    /// <summary>
    /// Each letter of `ids` becomes one offer. The payment id "more" has to match the key in
    /// `Paid`, or what a player paid isn't found.
    /// </summary>
    private static BattleStartRuleExcelEntity Row(string ids, EBattleStartSecondRuleType second, params int[] numbers) => new()
    {
        speicalRule = EBattleStartRuleType.BlessSelection, secondRule = second,
        intRuleParams = [.. numbers], strRuleParams = [.. ids.Select(id => id.ToString())], periodPaymentId = "more",
    };

    private static IntervalPaymentManager Paid(int reached) => new() { table = { ["more"] = [new() { toValue = reached }] } };

    [Fact]
    public void PlayersShareTheOffersAndChooseAmongAsManyAsTheyPaidFor()
    {
        // The numbers are one free choice and three offers each. Player 0 paid for two choices,
        // and null stands for nobody having paid, which leaves player 1 with one.
        rule.AbsorbWithStartFightData(new() { [0] = Paid(2), [1] = null }, Row("abcdef", EBattleStartSecondRuleType.Basic, 1, 3));

        Assert.Equal(new() { [0] = 2, [1] = 1 }, rule.byPlayerAllowCount);
        Assert.Equal([3, 3], rule.byPlayersParams.Values.Select(ids => ids.Count));
        Assert.Equal("abcdef", string.Concat(rule.byPlayersParams.Values.SelectMany(ids => ids).Order()));
    }

    [Fact]
    public void TooFewOffersForAllAreNone()
    {
        // Two players need six offers. With five, both get none, so that nobody is favoured.
        rule.AbsorbWithStartFightData(new() { [0] = null, [1] = null }, Row("abcde", EBattleStartSecondRuleType.Basic, 1, 3));
        Assert.Empty(rule.byPlayersParams);

        // Here both players get the whole list, and the single number is how many each may take.
        // The earlier result is replaced.
        rule.AbsorbWithStartFightData(new() { [0] = null, [1] = null }, Row("abc", EBattleStartSecondRuleType.DuplicateForPlayers, 3));
        Assert.Equal(["abc", "abc"], rule.byPlayersParams.Values.Select(ids => string.Concat(ids.Order())));
        Assert.Equal([3, 3], rule.byPlayerAllowCount.Values);
    }

    [Theory]
    [InlineData("en", "among 5 blessings instead of 3")]
    [InlineData("zh", "由 3 個增加為 5 個")]
    public void WhatIsBoughtTellsTheNumberOfBlessingsBeforeAndAfter(string language, string expected)
    {
        var texts = LocalizationConverter.GetLanguage(language)!["BattleStartRuleBuyDesc"];
        var rules = BattleStartRuleExcelManager.Instance.GetList();
        Assert.All(rules, rule => Assert.Contains(expected, string.Format(texts[rule.id], 3, 5)));
    }

    /// <summary>
    /// The text is kind, offers and counts, split by slashes, with semicolons between players.
    /// Entries that aren't a pair are dropped, but a missing part, a repeated player, a count that
    /// is no number or an unknown kind empties the whole rule. "7" is refused too, though enum
    /// parsing would take a number.
    /// </summary>
    [Theory]
    [InlineData("BlessSelection/0=A:B;1=C:D/0=1;1=1")]
    [InlineData("BlessSelection/0=A:B/0=1")]
    [InlineData("BlessSelection/0=/0=0")]
    [InlineData("BlessSelection/junk;0=A/0=1=2", "BlessSelection/0=A/")]
    [InlineData("None//")]
    [InlineData("", "None//")]
    [InlineData(null, "None//")]
    [InlineData("EMPTY", "None//")]
    [InlineData("BlessSelection/0=A", "None//")]
    [InlineData("BlessSelection/0=A;0=B/0=1", "None//")]
    [InlineData("BlessSelection/0=A/0=many", "None//")]
    [InlineData("Auction/0=A/0=1", "None//")]
    [InlineData("7/0=A/0=1", "None//")]
    public void TheReplayTextReadsBackOrGivesNoChoices(string? text, string? expected = null)
    {
        // Leaves old choices for player 5 in the rule, which would show up in the result if
        // reading didn't clear them.
        rule.DeserialzeWithString("BlessSelection/5=old/5=1");
        rule.DeserialzeWithString(text);
        Assert.Equal(expected ?? text, rule.ToJsonString());
    }
}
