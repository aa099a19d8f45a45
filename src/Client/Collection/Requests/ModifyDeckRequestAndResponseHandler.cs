namespace ZarnGame.Client;

/// <summary>Saves a deck; a new one gets its key from the server. Pass an edited copy, so that the old deck can be put back if the save is refused.</summary>
public sealed class ModifyDeckRequestAndResponseHandler(DeckDBEntity deck, Action<ModifyDeckResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ModifyDeckResponse>(callback)
{
    private readonly int key = deck.Key;

    private static FromServerData Data => ClientDataController.Instance.fromServerData;

    private bool IsNew => key == DeckDBEntity.NewDeckKey;

    public override void Send()
    {
        if (!Accept(new ModifyDeckGOP(deck).check(Player))) return;
        Send(new ModifyDeckRequest(deck));
        if (IsNew) Data.notVerifyDeck.Add(deck);
        else Data.unconfirmedDecks.Change(Player, key, deck);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Decks);
    }

    protected override void Handle(ModifyDeckResponse response)
    {
        var isDeletedMeanwhile = IsNew && !Data.notVerifyDeck.Remove(deck);
        if (Accept(response.Result) && response.DBEntity is { } stored)
        {
            deck.Key = stored.Key;
            Data.unconfirmedDecks.Confirm(Player, stored.Key, stored);
            if (isDeletedMeanwhile) connectionController.SendDeleteDeckRequest(stored.Key);
        }
        else
        {
            Data.unconfirmedDecks.Refuse(Player, key);
        }
        ClientDataController.Instance.NotifyChanged(PlayerChange.Decks);
    }
}
