using System.Globalization;

namespace ZarnGame;

// A deck link lists "id-level_" for the hero and each card.
public static partial class UrlBuildAndParse
{
    private const string CardsName = "card=";

    public static string GenerateShareDeckURL(List<DeckCard> cards, string? message = null) =>
        deckPrefix + CardsName
        + string.Concat(cards.Select(card => string.Create(CultureInfo.InvariantCulture, $"{card.cardID}-{card.cardLevel}_")))
        + MessagePiece(message ?? Localizer.GetLocalization("UITextCategory", "ShareDeckDefaultMsg"));

    public static bool IsSimpleDeckURL(string? url) => HasLabel(url, deckLabel);

    /// <summary>Tests the prefix only; the cards may still be unreadable.</summary>
    public static bool IsDeckURL(string url) => IsSimpleDeckURL(url);

    /// <summary>Fails if an id or level is not a number. The ids are not checked against the card table.</summary>
    public static bool ResolveDeckURL(string deckUrl, out List<DeckCard> cards, out string message)
    {
        cards = [];
        message = "";
        foreach (var element in DeckElements(deckUrl))
        {
            if (IsMessage(element))
            {
                message = Base64Decode(element[2..]);
            }
            else if (element.Split('-') is [var id, var level])
            {
                if (!TryNumber(id, out int cardID) || !TryNumber(level, out int cardLevel)) return false;
                cards.Add(new DeckCard { cardID = cardID, cardLevel = cardLevel });
            }
        }
        return true;
    }

    /// <summary>Skips what it can't read, so it always succeeds. The deck is not checked against any deck rule.</summary>
    public static bool ResolveDeckURL(string deckUrl, out DeckDBEntity deck)
    {
        deck = new DeckDBEntity();
        var cardIDs = new List<int>();
        foreach (var element in DeckElements(deckUrl))
        {
            if (IsMessage(element) || element.Split('-') is not [var id, _] || !TryNumber(id, out int cardID)) continue;
            if (BaseCardExcelManager.Instance.GetDataByID(cardID) is not { } row) continue;
            if (row.cardType == ECardType.Character)
            {
                deck.CharacterCardId = cardID;
                deck.deckType = row.rarityType.GetCardDeckType();
            }
            else cardIDs.Add(cardID);
        }
        deck.StoreCardList(cardIDs);
        return true;
    }

    private static bool IsMessage(string element) => element.StartsWith("m=", StringComparison.Ordinal);

    private static IEnumerable<string> DeckElements(string deckUrl) =>
        deckUrl.Split('&').Where(piece => piece.StartsWith(CardsName, StringComparison.Ordinal)).SelectMany(piece => piece[CardsName.Length..].Split('_'));
}
