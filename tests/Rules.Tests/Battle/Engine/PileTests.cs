/*
 * Checks `CardControll`, which moves cards between draw pile, hand and discard. Eight letters
 * serve as cards, so an expected pile can be written as a string with the top card first. The
 * constructor just sets the origin cards; the pile stays empty until a refill copies them in.
 * Control indexes identify a card through all its moves, and `allCards` finds it by them.
 */
namespace ZarnGame;

public class PileTests
{
    private sealed class Card(string name) : AbstractCardBase
    {
        public override string ToString() => name;
    }

    private readonly CardControll<Card> piles = new();

    public PileTests() => piles.init([.. "abcdefgh".Select(letter => new Card(letter.ToString()))]);

    private string Deck => string.Concat(piles.deck);

    /// <summary>
    /// The second refill goes below the first and its indexes run on from 8 to 15, so equal letters
    /// stay distinct.
    /// </summary>
    [Fact]
    public void ARefillPutsCopiesOfTheDeckUnderThePileWithRunningIndexes()
    {
        Assert.Equal("", Deck);
        piles.ReplenishCards_IntoDeck();
        piles.ReplenishCards_IntoDeck();
        Assert.Equal("abcdefghabcdefgh", Deck);
        Assert.Equal(Enumerable.Range(0, 16), piles.deck.Select(card => card.controlIndex));
        Assert.DoesNotContain(piles.deck[0], piles.originCardList);
    }

    [Fact]
    public void CardsMoveBetweenPilesAndAFullHandTakesNoMore()
    {
        piles.ReplenishCards_IntoDeck();
        for (var i = 0; i < 4; i++) Assert.Equal(ECardControllStatus.Hands, piles.DrawOneCard_DeckToHands()!.controllStatus);
        // A hand holds four. Both ways of adding a fifth answer null, and the pile keeps its
        // cards.
        Assert.Null(piles.DrawOneCard_DeckToHands());
        Assert.Null(piles.AddAdditionalCard_ToHands(new Card("x")));
        Assert.Equal("efgh", Deck);

        Assert.Null(piles.DiscardOneCard_HandsToDiscard(5));
        var discarded = piles.DiscardOneCard_HandsToDiscard(1)!;
        Assert.Equal(("b", ECardControllStatus.Discard), (discarded.ToString(), piles.allCards[1].controllStatus));

        var top = piles.AddAdditionalCard_ToDeckTop(new Card("t"));
        // Index 8 follows the eight refilled cards, so the refused "x" has used up none.
        Assert.Equal((8, "tefgh"), (top.controlIndex, Deck));
        Assert.Equal("h", piles.DiscardBottomCard_DeckToDiscard()!.ToString());
        Assert.Same(top, piles.DrawOneCard_DeckToHands());
    }

    [Fact]
    public void PeekingRefillsOnceNeededAndGivesNothingRatherThanTooFew()
    {
        // The pile starts empty and one refill brings eight cards, so nine need two.
        Assert.Equal("abcdefgha", string.Concat(piles.Peek_KCards_OnDeck(9)));
        // Without `init` there are no origin cards to refill from. Two are asked for and one is
        // there, so the answer is empty and that card stays.
        var slotDeck = new CardControll<Card>();
        slotDeck.AddAdditionalCard_ToDeckTop(new Card("x"));
        Assert.Empty(slotDeck.Peek_KCards_OnDeck(2));
        Assert.Single(slotDeck.deck);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(12345)]
    [InlineData(-5)]
    public void EverySideShufflesAlikeAndTheBottomCardStays(int seed)
    {
        piles.ReplenishCards_IntoDeck();
        // Copied before the shuffle, so both sides start from the same order and must reach the
        // same one by the seed alone.
        var other = piles.CopyHandAndDeckForAI();
        var order = string.Concat(piles.Shuffle_Deck(seed));
        Assert.Equal(order, string.Concat(other.Shuffle_Deck(seed)));
        // Sorting the result shows that no card was lost or doubled.
        Assert.Equal(('h', "abcdefgh"), (order[^1], string.Concat(order.Order())));
        Assert.NotEqual("abcdefgh", order);

        piles.AddAdditionalCard_ToDeck_Random(new Card("x"), seed, isShuffle: false);
        // With `isShuffle` false the other cards keep their order, and the new one must not go
        // below the bottom card.
        Assert.Equal(order, Deck.Replace("x", ""));
        Assert.Equal('h', Deck[^1]);
    }

    [Fact]
    public void TakingADiscardBackRestoresHandAndPile()
    {
        piles.ReplenishCards_IntoDeck();
        var card = piles.DrawOneCard_DeckToHands()!;
        // Lays a copy under the pile, with index 8, before the original leaves the hand. Undoing
        // takes that bottom copy, gives it the old index 0 and drops 8 from `allCards`.
        piles.AddAdditionalCard_ToDeckBottom((Card)card.Clone());
        piles.DiscardOneCard_HandsToDiscard(card.controlIndex);

        var back = piles.DrawOneCard_DeckBottomToHands_ForUndo(0);
        Assert.Equal(("a", 0, "bcdefgh"), (back.ToString(), back.controlIndex, Deck));
        Assert.Same(back, piles.hands[0]);
        Assert.False(piles.allCards.ContainsKey(8));
        // Fills the hand to four; the next undo must throw and not answer null as a draw does.
        for (var i = 0; i < 3; i++) piles.DrawOneCard_DeckToHands();
        Assert.Contains("origin index = 9", Assert.Throws<AISimulateException>(() => piles.DrawOneCard_DeckBottomToHands_ForUndo(9)).Message);
    }

    [Fact]
    public void ACopyForLookAheadsHasItsOwnCardsAndNeverRefills()
    {
        piles.ReplenishCards_IntoDeck();
        piles.DrawOneCard_DeckToHands();
        var copy = piles.CopyHandAndDeckForAI();
        Assert.NotSame(piles.hands[0], copy.hands[0]);
        Assert.Same(copy.hands[0], copy.allCards[0]);
        // The original would refill here. The copy stays empty, so looking ahead brings in no new
        // cards.
        copy.deck.Clear();
        Assert.Empty(copy.Peek_KCards_OnDeck(1));
        Assert.Equal(7, piles.deck.Count);
    }
}
