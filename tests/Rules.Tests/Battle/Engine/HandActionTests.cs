/*
 * Checks what playing, selling and drawing do to hand, piles and mana, and that undoing them
 * restores all three. The constructor deals a fixed position that the expected strings rely on:
 * control indexes 0 to 3 in hand, 4 to 7 in the draw pile, and two cards in the slot deck. The
 * `DA` actions are run on `Model` directly, while the `PIAction` checks ask `controller` whether a
 * player may do so. The last two tests cover the recorded form of sales and card inputs.
 */
namespace ZarnGame;

public class HandActionTests : BoardFixture
{
    private readonly BattleController controller;

    public HandActionTests() : base(0, 1)
    {
        Model.currentPlayerIndex = 0;
        // Index and id run in step, so control index i carries id 100 + i. `init` sets the list of
        // origin cards; the refill below puts copies of them into the pile.
        Player(0).cardControl.init([.. "abcdefgh".Select((_, i) => new EmptyCard
        {
            isFromDeck = true, sellCardRatio = 30, cardBaseExcel = new() { id = 100 + i }, cardLevelExcel = new() { manaCost = 6 },
        })]);
        Player(0).cardControl.ReplenishCards_IntoDeck();
        for (var i = 0; i < 4; i++) Player(0).cardControl.DrawOneCard_DeckToHands();
        // The later card lies on top, so the slot deck reads "1:2 0:1" from the top, each entry
        // being control index and id.
        Player(0).slotDeck.AddAdditionalCard_ToDeckTop(new EmptyCard { cardBaseExcel = new() { id = 1 } });
        Player(0).slotDeck.AddAdditionalCard_ToDeckTop(new EmptyCard { cardBaseExcel = new() { id = 2 } });
        controller = FakeBattleController.For(Model);
    }

    private string Hand => string.Join(' ', Player(0).cardControl.hands.Select(card => $"{card.Key}:{card.Value.cardBaseExcel!.id}"));

    private string SlotDeck => string.Join(' ', Player(0).slotDeck.deck.Select(card => $"{card.controlIndex}:{card.cardBaseExcel!.id}"));

    /// <summary>
    /// Playing costs 6 of the 10 mana and puts the card at the bottom of the draw pile. Undoing
    /// must take it from there again, which leaves 107 as the last card.
    /// </summary>
    [Fact]
    public void PlayingPaysAndMovesTheCardAndCanBeTakenBack()
    {
        Player(0).currentMana = 10;
        var card = Player(0).cardControl.hands[1];
        var play = new PlayCardDA(new UsingCardInput { casterIndex = 0, isFromDeck = true, controlIndex = 1 }, card);
        play.ExcuteOutside(Model);
        Assert.Equal(("0:100 2:102 3:103", 4, 101), (Hand, Player(0).currentMana, Player(0).cardControl.deck[^1].cardBaseExcel!.id));
        play.UndoOutside(Model);
        Assert.Equal(("0:100 1:101 2:102 3:103", 10, 107), (Hand, Player(0).currentMana, Player(0).cardControl.deck[^1].cardBaseExcel!.id));
    }

    [Fact]
    public void ASaleFromTheHandPaysAndOneFromTheSlotDeckDoesNot()
    {
        // The card costs 6 at a sell ratio of 30, which makes 1.8, and 2 is paid.
        var fromHand = new SellCardDA(0, 2, isFromSlotDeck: false);
        fromHand.ExcuteOutside(Model);
        Assert.Equal((2, "0:100 1:101 3:103"), (Player(0).currentMana, Hand));
        fromHand.UndoOutside(Model);
        Assert.Equal((0, "0:100 1:101 2:102 3:103"), (Player(0).currentMana, Hand));

        // Index 1 is the top card, and undoing must put it back above index 0.
        var fromSlotDeck = new SellCardDA(0, 1, isFromSlotDeck: true);
        fromSlotDeck.ExcuteOutside(Model);
        Assert.Equal((0, "0:1"), (Player(0).currentMana, SlotDeck));
        fromSlotDeck.UndoOutside(Model);
        Assert.Equal("1:2 0:1", SlotDeck);
    }

    [Fact]
    public void ADrawIsMadeOnEachModelAndTakenBackToTheTopOfThePile()
    {
        // Frees a place first, because a hand of four takes no further card.
        Player(0).cardControl.DiscardOneCard_HandsToDiscard(0);
        var draw = new BuyCardDA(0, hasCost: true);
        draw.ExcuteOutside(Model);
        Assert.Equal("1:101 2:102 3:103 4:104", Hand);
        Assert.False(draw.isAlreadyPrepareSubActions);
        draw.UndoOutside(Model);
        Assert.Equal(("1:101 2:102 3:103", 4), (Hand, Player(0).cardControl.deck[0].controlIndex));
        // Fills the hand to four again. The draw is then refused although the pile still holds
        // cards.
        Player(0).cardControl.DrawOneCard_DeckToHands();
        Assert.Contains("Player has no card to buy", Assert.Throws<DAExecuteExcetion>(() => draw.ExcuteOutside(Model)).Message);
    }

    /// <summary>
    /// Index 9 was never dealt, 5 is still in the draw pile, and 0 lies under 1 in the slot deck.
    /// </summary>
    [Theory]
    [InlineData(9, false, GameOPResultCode.Battle_CardDoesNotExist)]
    [InlineData(5, false, GameOPResultCode.Battle_CardIsNotInHands)]
    [InlineData(0, true, GameOPResultCode.BattleCard_CardIsNotOnTheTopOfTheSlotDeck)]
    [InlineData(1, true, GameOPResultCode.Success)]
    public void OnlyCardsAtHandCanBeSold(int index, bool fromSlotDeck, GameOPResultCode result) =>
        Assert.Equal(result, new SellCardPIAction(0, index, fromSlotDeck).CheckAction(controller));

    /// <summary>So nothing can be repeated within a turn, whatever it would pay. A card that comes back waits for the next one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachCardLeavesTheHandOnceATurn(bool isSold)
    {
        var hand = Player(0).cardControl.hands;
        Player(0).currentMana = 1000;
        for (var turn = 1; turn <= 2; turn++)
        {
            Model.turnCount = turn;
            var left = 0;
            // The cast to `int?` lets an empty search give null; a plain int would give 0, which
            // is a valid index. The cap of 100 ends the loop if cards are never used up.
            while (left < 100 && hand.Keys.Cast<int?>().FirstOrDefault(index => CanLeave(index!.Value)) is { } index)
            {
                DisplayActionBase leave = isSold ? new SellCardDA(0, index, isFromSlotDeck: false) : new PlayCardDA(InputFor(index), hand[index]);
                leave.ExcuteOutside(Model);
                // Each card that leaves is replaced from the pile, so the four waiting there come
                // through the hand too. Cards that return in the same turn are refused, which
                // makes 8 a turn.
                new BuyCardDA(0, hasCost: true).ExcuteOutside(Model);
                left++;
            }
            Assert.Equal(8, left);
        }

        static UsingCardInput InputFor(int index) => new() { casterIndex = 0, isFromDeck = true, controlIndex = index };

        // Counts any answer but `BattleCard_UsedUp` as leave to go, so the loop is ended by the
        // once-a-turn rule and not by a different refusal.
        bool CanLeave(int index) => GameOPResultCode.BattleCard_UsedUp != (isSold
            ? new SellCardPIAction(0, index, isFromSlotDeck: false).CheckAction(controller)
            : new UseCardPIAction(0, InputFor(index)).CheckAction(controller));
    }

    [Fact]
    public void RecordsTellThePileAndOlderOnesReadAsBefore()
    {
        var sale = new SellCardPIAction();
        sale.AbsorbRecord(new SellCardPIAction(0, 3, isFromSlotDeck: false).getRecord());
        Assert.Equal((3, false), (sale.cardIndex, sale.isFromSlotDeck));
        sale = new SellCardPIAction();
        // A record without the pile's field must read as a sale from the slot deck.
        sale.AbsorbRecord(new() { intParam2 = 3 });
        Assert.True(sale.isFromSlotDeck);
    }

    [Fact]
    public void AnInputSurvivesItsRecordText()
    {
        var input = new UsingCardInput
        {
            casterIndex = 1, isFromDeck = true, controlIndex = 7, targetSlot = new(2, 3), targetPlayerIndex = -1, otherParam1 = 4, otherParam2 = 5,
            randomValues = [0.25, 1e-7], isCastByBless = true, isFromSlot = true,
        };
        Assert.Equal("1:True:7:2,3:-1:4:5:0.25,1E-07:True", input.ToRecordString());
        var read = new UsingCardInput();
        read.AbsorbReocrdString(input.ToRecordString());
        // `isFromSlot` is not part of the text, so it comes back false although it was set.
        Assert.Equal((input.ToString(), true, false), (read.ToString(), read.isCastByBless, read.isFromSlot));
        // The number that can't be parsed leaves `controlIndex` at its earlier 7, while the fields
        // before it are taken over.
        read.AbsorbReocrdString("3:False:x:9,9");
        Assert.Equal((3, false, 7), (read.casterIndex, read.isFromDeck, read.controlIndex));
    }
}
