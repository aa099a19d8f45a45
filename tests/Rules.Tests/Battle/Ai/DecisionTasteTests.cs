/*
 * Checks how a personality chooses among rated decisions, when a choice is worth playing, and how
 * a strength limits the rounds with cards. The ratings are made up here, so no battle is needed.
 */
namespace ZarnGame;

using static EAIUsingCardType;

public class DecisionTasteTests
{
    /// <summary>
    /// The threshold of 60 belongs to card 1, the card that `Decision` puts into each result.
    /// </summary>
    private static DecisionTaste Taste(EAIUsingCardType type) => new(new AIPlayerData { aiUsingCardType = type, newThreshHoldForCard = { [1] = 60 } });

    private static DecisionResult Decision(float points, float dieChance = 0, int cost = 0) => new()
    {
        PointOffset = points, DieChanceOffset = dieChance, DecisionCost = cost,
        usedCard = [new EmptyCard { cardBaseExcel = new BaseCardExcelEntity { id = 1 } }],
    };

    /// <summary>
    /// Sorted, the points are 100, 200, 300 and 400, and each type up the scale takes the next one.
    /// `NotDoAnything` gets an empty result with 0 points.
    /// </summary>
    [Theory]
    [InlineData(UsingCardWithWorstEfficiency, 100)]
    [InlineData(UsingCardWithMiddleDownEfficiency, 200)]
    [InlineData(UsingCardWithMiddleUpEfficiency, 300)]
    [InlineData(UsingCardWithMaxEfficiency, 400)]
    [InlineData(NotDoAnything, 0)]
    public void WeakPlayersLeaveTheBestOut(EAIUsingCardType type, float expected) =>
        Assert.Equal(expected, Taste(type).GetMaxValueInput([Decision(300), Decision(100), Decision(400), Decision(200)]).PointOffset);

    [Fact]
    public void WhoCanKillLooksAtNothingElse()
    {
        // A chance to kill comes before points: 0.5 beats 0.2, and the 400 points without any
        // chance don't count.
        var choice = Taste(UsingCardWithMaxEfficiency).GetMaxValueInput([Decision(400), Decision(50, dieChance: 0.5f), Decision(90, dieChance: 0.2f)]);
        Assert.Equal(50, choice.PointOffset);
    }

    [Fact]
    public void OfEquallyGoodWaysTheCheapestIsTaken() =>
        Assert.Equal(20,
            Taste(UsingCardWithMaxEfficiency).GetDecisionByPoint([Decision(100, cost: 80), Decision(100, cost: 20), Decision(100, cost: 50)]).DecisionCost);

    /// <summary>
    /// 31 points miss the card's threshold of 60 with 99 mana, but suffice from 100 mana on.
    /// </summary>
    [Theory]
    [InlineData(99, false)]
    [InlineData(100, true)]
    public void ARichPlayerPlaysForLess(int mana, bool plays) =>
        Assert.Equal(plays, Taste(UsingCardWithMaxEfficiency).ShouldPlayThisCombo(Decision(31), mana));

    [Theory]
    [InlineData(EAICardUsageLimit.NotUsingCard, "")]
    [InlineData(EAICardUsageLimit.Rank1, "7")]
    [InlineData(EAICardUsageLimit.Rank2, "6 7")]
    [InlineData(EAICardUsageLimit.Rank3, "5 6 7")]
    [InlineData(EAICardUsageLimit.Rank4, "5 6 7")]
    public void RanksLimitHowOftenCardsArePlayed(EAICardUsageLimit limit, string roundsWithCards)
    {
        var maker = new AIDecisionMaker_LimitedCardUsage();
        maker.SetStrength(limit);
        maker.StoreUseCardTurn(new UseCardPIAction(), 5);
        // Throwing the dice in round 6 must not count as playing a card. Only the card of round 5
        // matters: `Rank1` pauses through round 6, `Rank2` for the rest of round 5, and the higher
        // ranks not at all.
        maker.StoreUseCardTurn(new RollDicePIAction(), 6);
        Assert.Equal(roundsWithCards, string.Join(' ', Enumerable.Range(5, 3).Where(maker.CanUseCards)));
    }
}
