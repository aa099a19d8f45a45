namespace ZarnGame.Client;

/// <summary>Builds the lists of a <see cref="CardDeckModel"/>, pages through them, and passes the model's events to the collection panel.</summary>
public class CardDeckController
{
    /// <summary>As a page number: stay on the current page.</summary>
    public const int SamePage = -1;

    public CardDeckController(CardDeckModel model, NewCardDeckPanel view)
    {
        this.model = model;
        model.OnCardChanged += cards => view.OnCardSetted(model.deckType, cards);
        model.OnCharChanged += heroes => view.OnCharSetted(model.deckType, heroes);
        model.OnCardPageChanged += cards => view.RefreshCard(model.deckType, cards, model.currentCardPage);
        model.OnCharPageChanged += heroes => view.RefreshChar(model.deckType, heroes, model.currentCharPage);
    }

    public CardDeckModel model { get; }

    public static Dictionary<int, NewCardController> GetCardsByDeckType(Dictionary<int, NewCardController> dic, EDeckType deckType) =>
        dic.Where(entry => entry.Value.cardExcel.rarityType.GetCardDeckType() == deckType).ToDictionary();

    /// <summary>The cards that carry all the tags.</summary>
    public static Dictionary<int, NewCardController> GetFilterCard(Dictionary<int, NewCardController> cards, List<string> tags) =>
        tags.Count == 0 ? cards : cards.Where(entry => tags.TrueForAll(entry.Value.cardExcel.cardTags.Contains)).ToDictionary();

    /// <summary>The sort is stable, so that equal cards don't trade places when the list is rebuilt.</summary>
    public static List<NewCardController> GetSortedCard(Dictionary<int, NewCardController> cards, CardSortingType sortType) =>
        NewCardController.SortMethod.TryGetValue(sortType, out var order)
            ? [.. cards.Values.Order(Comparer<NewCardController>.Create(order))]
            : [.. cards.Values];

    /// <summary>Before the first page comes the last, and after the last the first.</summary>
    public static int WrapPage(int page, int count, int perPageCount) =>
        perPageCount <= 0 ? 0
        : page < 0 ? Math.Max(0, count - 1) / perPageCount
        : (long)page * perPageCount >= count ? 0
        : page;

    public void SetCard(Dictionary<int, NewCardController> allCards, CardSortingType sType, List<string> filterTags) =>
        model.Card = GetSortedCard(GetFilterCard(GetCardsByDeckType(allCards, model.deckType), filterTags), sType);

    public void SetChar(Dictionary<int, NewCardController> allCards, CardSortingType sType) =>
        model.Char = GetSortedCard(GetCardsByDeckType(allCards, model.deckType), sType);

    /// <summary>Turns to <paramref name="setPage"/>, or <see cref="SamePage"/>, plus <paramref name="add"/>.</summary>
    public void ChangeCardPage(int perPageCount, int add, int setPage)
    {
        model.currentCardPage = WrapPage((setPage == SamePage ? model.currentCardPage : setPage) + add, model.Card.Count, perPageCount);
        model.CurrentCard = [.. model.Card.Skip(model.currentCardPage * perPageCount).Take(perPageCount)];
    }

    /// <inheritdoc cref="ChangeCardPage"/>
    public void ChangeCharPage(int perPageCount, int add, int setPage)
    {
        model.currentCharPage = WrapPage((setPage == SamePage ? model.currentCharPage : setPage) + add, model.Char.Count, perPageCount);
        model.CurrentChar = [.. model.Char.Skip(model.currentCharPage * perPageCount).Take(perPageCount)];
    }
}
