/*
 * Holds the state that CardDeckController fills and announces. Assigning one of the four lists
 * stores it and then raises its event with the new list, even if the same list is assigned again.
 * The page numbers raise nothing.
 */
namespace ZarnGame.Client;

/// <summary>The filtered and sorted cards and heroes of one deck type, and the page of each that is shown.</summary>
public class CardDeckModel(EDeckType deckType)
{
    public delegate void DeckEvent(List<NewCardController> cards);

    public event DeckEvent? OnCardChanged;

    public event DeckEvent? OnCharChanged;

    public event DeckEvent? OnCardPageChanged;

    public event DeckEvent? OnCharPageChanged;

    public EDeckType deckType { get; } = deckType;

    /// <summary>
    /// Set it before CurrentCard, because the controller's handler for the page event reads it.
    /// </summary>
    public int currentCardPage { get; set; }

    public int currentCharPage { get; set; }

    public List<NewCardController> Card { get; set => Store(out field, value, OnCardChanged); } = [];

    public List<NewCardController> Char { get; set => Store(out field, value, OnCharChanged); } = [];

    public List<NewCardController> CurrentCard { get; set => Store(out field, value, OnCardPageChanged); } = [];

    public List<NewCardController> CurrentChar { get; set => Store(out field, value, OnCharPageChanged); } = [];

    /// <summary>
    /// Stores before raising, so a handler that reads the property back already sees the new list.
    /// </summary>
    private static void Store(out List<NewCardController> list, List<NewCardController> value, DeckEvent? changed)
    {
        list = value;
        changed?.Invoke(value);
    }
}
