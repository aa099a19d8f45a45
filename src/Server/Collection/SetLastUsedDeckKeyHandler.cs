/*
 * Stores the player's last used deck for one deck type, once both checks have passed.
 */
namespace ZarnGame.Server;

public sealed class SetLastUsedDeckKeyHandler : RequestHandler<SetLastUsedDeckKeyRequest, SetLastUsedDeckKeyResponse>
{
    protected override GameOPResultCode Handle(SetLastUsedDeckKeyRequest request, SetLastUsedDeckKeyResponse response, Account sender)
    {
        // With no deck dictionary the lookup yields null, which also counts as not having the
        // deck.
        if (sender.Data.playerDeck?.ContainsKey(request.deckKey) != true) return GameOPResultCode.PlayerDontHaveDeckError;
        if (!Enum.IsDefined(request.deckType)) return GameOPResultCode.ErrorDeckType;
        sender.Player.SetLastUsedDeck(request.deckType, request.deckKey);
        return GameOPResultCode.Success;
    }
}
