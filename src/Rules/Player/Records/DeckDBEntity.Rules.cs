/*
 * Answers questions about a deck without changing it: what it contains, whether it equals another,
 * and whether its cards fit its type and the player's level. The type check rests on the rarity of
 * each card's table row, and GetDeckType builds on it.
 */
namespace Morvia.Game.EntityData;

public partial class DeckDBEntity
{
    public bool CheckDeckHasSpecificCard(int cardId) =>
        CharacterCardId == cardId || CardsInDeck.Values.Any(card => card.CardId == cardId);

    /// <summary>Compares all but the keys.</summary>
    public bool HasSameContent(DeckDBEntity other) =>
        (DeckName, CharacterCardId, deckType) == (other.DeckName, other.CharacterCardId, other.deckType)
        && GetCardsList().Select(card => card.CardId).SequenceEqual(other.GetCardsList().Select(card => card.CardId));

    /// <summary>Normal and party cards don't mix. Places that are still locked suit both.</summary>
    public bool CheckAllCardMatchDeckType()
    {
        // A character without a row fails for every deck type. Types other than Normal and Night
        // need no more than that row.
        if (BaseCardExcelManager.Instance.GetDataByID(CharacterCardId) is not { } character) return false;
        return deckType is not (EDeckType.Normal or EDeckType.Night)
            || Suits(character) && CardsInDeck.Values.All(card => card.excelData is { } row && (row.IsLockedCard || Suits(row)));
    }

    /// <summary>
    /// A deck that fails the check reports Unknown, while the stored deckType stays as it was.
    /// </summary>
    public EDeckType GetDeckType() => CheckAllCardMatchDeckType() ? deckType : EDeckType.Unknown;

    /// <summary>As many cards as the player's level asks for.</summary>
    public bool CheckCardCountValid(PlayerData playerData) =>
        playerData.GetPlayerLevelUpExcelData() is { } level
        && CardsInDeck.Count >= level.minNumberOfDeck
        && CardsInDeck.Count <= level.maxNumberOfDeck;

    private bool Suits(BaseCardExcelEntity card) => card.rarityType.GetCardDeckType() == deckType;
}
