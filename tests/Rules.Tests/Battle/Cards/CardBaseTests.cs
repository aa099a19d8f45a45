/*
 * Checks the price and resale value of a card, the order in which checkUsing refuses a use, and
 * the copies that the card factory gives. The first two work on bare cards with rows made by hand.
 * The refusal test mends one fault of the input at a time, so its steps depend on their order.
 */
namespace ZarnGame;

public class CardBaseTests
{
    private static EmptyCard Card(int cost, float offset = 0) =>
        new() { cardBaseExcel = new(), cardLevelExcel = new() { manaCost = cost }, ManaOffset = offset };

    /// <summary>
    /// An offset of -5 would make 3 negative, so the price stops at 0. An offset of -0.9 is cut to
    /// 0 and leaves 3, whose 30 percent, 0.9, is sold for 1.
    /// </summary>
    [Theory]
    [InlineData(3, -5f, 0, 0)]
    [InlineData(3, -0.9f, 3, 1)]
    [InlineData(10, 0f, 10, 3)]
    public void TheOffsetIsCutAndASaleRoundsUp(int cost, float offset, int paid, int sold)
    {
        var card = Card(cost, offset);
        card.sellCardRatio = 30;
        Assert.Equal((paid, sold), (card.GetCost(), card.GetSellValue()));
        // Drawing a card clears its offset, so the full price is back.
        card.ResetWhenDraw();
        Assert.Equal(cost, card.GetCost());
    }

    [Fact]
    public void AUseIsRefusedForTheFirstReasonThatApplies()
    {
        var model = new BattleModel { mapData = new FullMapData { originListData = [new(0, 0, null, 0), new(1, 0, null, 1)] } };
        model.mapData.init();
        model.players.Add(new PlayerBase(0) { currentSlot = model.mapData.getSlot(0, 0), currentMana = 2 });
        var controller = FakeBattleController.For(model);
        var card = new EmptyCard
        {
            cardBaseExcel = new() { targetType = EBattleTargetType.AnySpace, distanceRule = EDistanceRule.NoDistance },
            cardLevelExcel = new() { manaCost = 3 },
            isFromDeck = true,
        };
        var input = new UsingCardInput { casterIndex = -1, targetSlot = new(1, 0) };

        Assert.Equal(GameOPResultCode.BattleCard_NoInput, card.checkUsing(controller, null!));
        Assert.Equal(GameOPResultCode.BattleCard_NoCaster, card.checkUsing(controller, input));
        input.casterIndex = 0;
        // The caster now exists but isn't the current player, which gives the same refusal.
        Assert.Equal(GameOPResultCode.BattleCard_NoCaster, card.checkUsing(controller, input));
        model.currentPlayerIndex = 0;
        Assert.Equal(GameOPResultCode.Battle_CannotPlayCard_ManaNotEnough, card.checkUsing(controller, input));
        // A card that isn't from the deck skips the mana check, so 2 mana against a price of 3 no
        // longer matters and the distance is next.
        card.isFromDeck = false;
        Assert.Equal(GameOPResultCode.BattleCard_DistanceNotViable, card.checkUsing(controller, input));
        // NoDistance reaches the caster's own slot.
        input.targetSlot = new(0, 0);
        Assert.Equal(GameOPResultCode.Success, card.checkUsing(controller, input));
    }

    [Fact]
    public void TheFactoryKnowsEveryCardClassAndGivesCopies()
    {
        var first = CardDataParser.Instance.GetCardClassByName("BlankCard")!;
        // If the factory handed out one shared card, this change would show up in the second.
        first.ManaOffset = 5;
        var second = CardDataParser.Instance.GetCardClassByName("BlankCard")!;
        Assert.Equal((typeof(BlankCard), 0f), (second.GetType(), second.ManaOffset));
        Assert.Null(CardDataParser.Instance.GetCardClassByName(nameof(AbstractZarnCardBase)));
    }
}
