/*
 * Deletes one of the sender's decks through DeleteDeckGOP, whose result is the answer.
 */
namespace ZarnGame.Server;

public sealed class DeleteDeckHandler : RequestHandler<DeleteDeckRequest, DeleteDeckResponse>
{
    protected override GameOPResultCode Handle(DeleteDeckRequest request, DeleteDeckResponse response, Account sender) =>
        new DeleteDeckGOP(request.deckKey).execute(sender.Data);
}
