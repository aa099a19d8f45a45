/*
 * Removes a deck and repoints the places where it was remembered as the last one used.
 */
namespace ZarnGame;

/// <summary>Deletes a deck, unless it is the last of its type.</summary>
public class DeleteDeckGOP(int deckID) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerDeck?.GetValueOrDefault(deckID) is not { } deck) return GameOPResultCode.PlayerDontHaveDeckError;
        return playerData.GetDecksByType(deck.deckType).Count < 2 ? GameOPResultCode.CannotDeleteOnlyOneDeck : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData)
    {
        // The type must be read before the deck goes. ReplaceLastUsedDeck must run after the
        // removal, or it could pick the deleted deck as the first.
        var type = playerData.playerDeck![deckID].deckType;
        playerData.playerDeck[deckID].CardsInDeck.Clear();
        playerData.playerDeck.Remove(deckID);
        playerData.ReplaceLastUsedDeck(deckID, type);
    }
}
