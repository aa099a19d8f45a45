/*
 * Remembers the last used deck of a type, sending the choice and setting it in the player's record
 * through SendAndApply; without a record the local change is skipped.
 */
namespace ZarnGame.Client;

public sealed class SetLastUsedDeckKeyRequestAndResponseHandler(LastDeckType deckType, int deckKey, Action<SetLastUsedDeckKeyResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SetLastUsedDeckKeyResponse>(callback)
{
    public override void Send() =>
        SendAndApply(new SetLastUsedDeckKeyRequest(deckType, deckKey), player => player.playerDBEntity?.SetLastUsedDeck(deckType, deckKey));
}
