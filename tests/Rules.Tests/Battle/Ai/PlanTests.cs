/*
 * Checks which hands an AIDecisionMakerBaseV2 values or plays under different settings. SitDown
 * builds a fixed position and returns the seat the mind needs. From there the tests take one of
 * two ways: ValueHand collects the valued decisions without playing, while PlaysIdleCard lets the
 * mind decide and looks at the action it hands back.
 */
namespace ZarnGame;

using static EAIUsingCardType;

/// <summary>What the best computer players see and others miss.</summary>
public class PlanTests : CardFixture
{
    /// <summary>
    /// Puts the first player on a corner and the other two together on the next, three steps ahead.
    /// The cards join his hand marked as coming from the deck. Tests that need other life totals
    /// must set them after this call, since it gives everybody 9000.
    /// </summary>
    private BattleInputExecutorBase SitDown(int mana, params AbstractZarnCardBase[] cards)
    {
        GiveHeroes(life: 9000);
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        Put(0, 0, 0, EDirection.Up);
        Put(1, 3, 0, EDirection.Up);
        Put(2, 3, 0, EDirection.Up);
        Model.turnCount = 5;
        Player(0).currentMana = mana;
        foreach (var card in cards) Player(0).cardControl.AddAdditionalCard_ToHands(card)!.isFromDeck = true;
        var seat = new BattleInputExecutorBase();
        seat.SetData(Player(0), FakeBattleController.For(Model));
        return seat;
    }

    /// <summary>
    /// A bomb and what sets it off, a trap and the throw that leads onto it, a door to where a blow reaches the enemies, a loan and what it pays for, a shield
    /// against one's own meteorites.
    /// </summary>
    [Theory]
    [InlineData(1, 74, 50, UsingCardWithMaxEfficiency, true)]
    [InlineData(1, 74, 50, UsingCardWithMiddleUpEfficiency, false)]
    [InlineData(1, 12, 50, UsingCardWithMaxEfficiency, true)]
    [InlineData(213, 6, 50, UsingCardWithMaxEfficiency, true)]
    [InlineData(213, 6, 50, UsingCardWithMiddleUpEfficiency, false)]
    [InlineData(92, 201, 50, UsingCardWithMaxEfficiency, true)]
    [InlineData(82, 2, 10, UsingCardWithMaxEfficiency, true)]
    [InlineData(82, 2, 10, UsingCardWithMiddleUpEfficiency, false)]
    [InlineData(54, 73, 50, UsingCardWithMaxEfficiency, true)]
    public async Task OneCardPreparesAnother(int first, int second, int mana, EAIUsingCardType type, bool isSeen)
    {
        // The preparing card is added last, so the pair doesn't already lie in the hand in playing
        // order.
        var seat = SitDown(mana, Model.GetCardDataByID(second, 1), Model.GetCardDataByID(first, 1));
        var mind = new AIDecisionMakerBaseV2();
        mind.Init(new() { aiUsingCardType = type, treatManaRatio = 0.3f });
        // Looks for a result that uses exactly two cards and costs no more than the mana at hand.
        // The ids are compared by their sum, 1 + 74 = 75 for the first case, so either order of
        // the two counts as seen.
        Assert.Equal(isSeen, (await ValueHand(mind, seat)).Exists(result => result.DecisionCost <= mana
            && result.usedCard.ConvertAll(static card => card.cardBaseExcel!.id) is [var one, var other] && one + other == first + second));
    }

    /// <summary>
    /// The candidates go in as combinations of one card, so a result with two used cards comes from
    /// the valuation itself.
    /// </summary>
    private async Task<List<DecisionResult>> ValueHand(AIDecisionMakerBaseV2 mind, BattleInputExecutorBase seat)
    {
        var results = new List<DecisionResult>();
        await mind.GetListOfDecisionResult(results, CardCombinations.OfOneCard(CardCombinations.GetCandidates(Player(0))), seat);
        return results;
    }

    /// <summary>Meteorites hit everybody alike, which suits only who has clearly more life, however much they like to attack.</summary>
    [Theory]
    [InlineData(9000, 6000, true)]
    [InlineData(6000, 5900, false)]
    [InlineData(6000, 9000, false)]
    public async Task AnEvenTradeIsForTheStronger(int life, int lifeOfEnemy, bool isWorthIt)
    {
        const int FallingSky = 73;
        var seat = SitDown(mana: 50, Model.GetCardDataByID(FallingSky, 9));
        // Leaves a duel. Removing the last player keeps the indices of the other two valid.
        Model.players.RemoveAt(2);
        Player(0).currentLife = life;
        Player(1).currentLife = lifeOfEnemy;
        var mind = new AIDecisionMakerBaseV2();
        mind.Init(new() { aiUsingCardType = UsingCardWithMaxEfficiency, treatManaRatio = 0.3f, AggresiveRatio = 3 });
        // A lead of 3000 must make some result positive, while a lead of 100 must not, even with
        // an AggresiveRatio of 3.
        Assert.Equal(isWorthIt, (await ValueHand(mind, seat)).Exists(static result => result.PointOffset > 0));
    }

    /// <summary>
    /// Overrides nothing, so the card brings no effect of its own that could make playing it
    /// attractive.
    /// </summary>
    private sealed class Idle : AbstractZarnCardBase;

    [Theory]
    [InlineData(50, UsingCardWithMaxEfficiency, true)]
    [InlineData(50, UsingCardWithMiddleUpEfficiency, false)]
    [InlineData(10, UsingCardWithMaxEfficiency, false)]
    public void ACardThatSuitsNoMomentMakesRoomForTheNext(int mana, EAIUsingCardType type, bool plays) =>
        Assert.Equal(plays, PlaysIdleCard(new AIDecisionMakerBaseV2(), mana, type));

    private sealed class Spender : SpendingDecisionMaker;

    /// <summary>The first opponents don't let a turn pass without a card, unless they would miss its mana in the next one.</summary>
    [Theory]
    [InlineData(19, true)]
    [InlineData(15, false)]
    public void ATurnWithNothingToGainBringsACheapCard(int mana, bool plays) =>
        Assert.Equal(plays, PlaysIdleCard(new Spender(), mana, UsingCardWithMiddleUpEfficiency));

    /// <summary>
    /// The card costs 5, so each tested amount of mana could pay for it and a refusal is a choice.
    /// The spender plays it with 19 mana, keeping 14, but not with 15, which would leave 10.
    /// </summary>
    private bool PlaysIdleCard(AIDecisionMakerBaseV2 mind, int mana, EAIUsingCardType type)
    {
        var seat = SitDown(mana, new Idle
        {
            cardBaseExcel = new() { id = 2, targetType = EBattleTargetType.Self, CardDisplayType = ECardDisplayType.Skill },
            cardLevelExcel = new() { cardID = 2, cardLevel = 1, manaCost = 5 },
        });
        mind.Init(new() { aiUsingCardType = type, treatManaRatio = 0.3f });
        List<PlayerInputActionBase> actions = [];
        mind.DecideActionFunction(Player(0), seat, actions.Add);
        // The action arrives through a callback that may wait for the controller's clock, so the
        // clock is stepped before looking.
        for (var i = 0; i < 20; i++) seat.controller.clock.Step(1);
        // Exactly one action must have arrived; false therefore means that the mind did something
        // else, not that it did nothing.
        return Assert.Single(actions) is UseCardPIAction;
    }
}
