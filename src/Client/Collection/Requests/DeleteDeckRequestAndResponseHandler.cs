/*
 * Deletes a deck in the player's data first and settles it when the reply comes: Send records the
 * removal in unconfirmedDecks, and Handle confirms or refuses it. A new deck still waiting for its
 * key is only taken off notVerifyDeck, and no request is sent here.
 */
namespace ZarnGame.Client;

/// <summary>Removes a deck at once, and puts it back if the server refuses.</summary>
public sealed class DeleteDeckRequestAndResponseHandler(int deckKey, Action<DeleteDeckResponse>? callback = null)
    : TemplateRequestAndResponseHandler<DeleteDeckResponse>(callback)
{
    /// <summary>
    /// Noted in Send, because the deck is no longer there to ask when Handle needs its type for
    /// ReplaceLastUsedDeck.
    /// </summary>
    private EDeckType deckType;

    private static FromServerData Data => ClientDataController.Instance.fromServerData;

    public override void Send()
    {
        if (Player.playerDeck?.GetValueOrDefault(deckKey) is { } deck)
        {
            deckType = deck.deckType;
            // A failed check leaves before anything is sent or changed, so there is nothing to put
            // back or redraw.
            if (!Accept(new DeleteDeckGOP(deckKey).check(Player))) return;
            Send(new DeleteDeckRequest(deckKey));
            Data.unconfirmedDecks.Change(Player, deckKey, null);
        }
        else if (deckKey == DeckDBEntity.NewDeckKey && Data.notVerifyDeck.Count > 0)
        {
            // Its save deletes it on the server as soon as it has a key.
            Data.notVerifyDeck.RemoveAt(0);
        }
        ClientDataController.Instance.NotifyChanged(PlayerChange.Decks);
    }

    protected override void Handle(DeleteDeckResponse response)
    {
        if (Accept(response.Result))
        {
            Data.unconfirmedDecks.Confirm(Player, deckKey, null);
            Player.ReplaceLastUsedDeck(deckKey, deckType);
        }
        else
        {
            Data.unconfirmedDecks.Refuse(Player, deckKey);
        }
        ClientDataController.Instance.NotifyChanged(PlayerChange.Decks);
    }
}
