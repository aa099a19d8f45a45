namespace ZarnGame.Client;

/// <summary>Saves a deck; a new one gets its key from the server. Pass an edited copy, so that the old deck can be put back if the save is refused.</summary>
public sealed class ModifyDeckRequestAndResponseHandler(DeckDBEntity deck, Action<ModifyDeckResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ModifyDeckResponse>(callback)
{
    private readonly int key = deck.Key;
    private PlayerData? playerAtSend;

    /// <summary>The request waits for the running reconnect and goes out after it.</summary>
    private bool isHeld;

    private static FromServerData Data => ClientDataController.Instance.fromServerData;

    private bool IsNew => key == DeckDBEntity.NewDeckKey;

    public override void Send()
    {
        if (!Accept(new ModifyDeckGOP(deck).check(Player))) return;
        playerAtSend = Player;
        isHeld = connectionController.HeldRequests.IsHolding;
        ClientDataController.Instance.Loaded += ResendIfLost;
        Send(new ModifyDeckRequest(deck));
        if (IsNew) Data.notVerifyDeck.Add(deck);
        else Data.unconfirmedDecks.Change(Player, key, deck);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Decks);
    }

    protected override void Handle(ModifyDeckResponse response)
    {
        ClientDataController.Instance.Loaded -= ResendIfLost;
        bool isDeletedMeanwhile = IsNew && !Data.notVerifyDeck.Remove(deck);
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

    /// <summary>A reconnect has reloaded the player, so the answer will never come. The loaded decks tell whether the request arrived.</summary>
    private void ResendIfLost()
    {
        if (isHeld)
        {
            isHeld = false;
            return;
        }
        ClientDataController.Instance.Loaded -= ResendIfLost;
        if ((IsNew && !Data.notVerifyDeck.Remove(deck)) || Player.playerDBEntity?.PlayerKey != playerAtSend!.playerDBEntity?.PlayerKey) return;
        var decks = Player.playerDeck ?? [];
        bool isLost = IsNew
            ? !decks.Values.Any(stored => playerAtSend.playerDeck?.ContainsKey(stored.Key) != true && stored.HasSameContent(deck))
            : decks.TryGetValue(key, out var old) && !old.HasSameContent(deck);
        if (isLost) new ModifyDeckRequestAndResponseHandler(deck, callback).Send();
    }
}
