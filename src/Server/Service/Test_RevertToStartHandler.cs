/*
 * Empties the sender's card and chest collections in place; the decks are only reported, as an
 * empty collection if there are none.
 */
namespace ZarnGame.Server;

/// <summary>Takes the cards and chests away. Type 1 then gives the testers' standard account.</summary>
public sealed class Test_RevertToStartHandler : RequestHandler<Test_RevertToStartRequest, Test_RevertToStartResponse>
{
    private const int WithStartingCards = 1;

    protected override GameOPResultCode Handle(Test_RevertToStartRequest request, Test_RevertToStartResponse response, Account sender)
    {
        response.revertType = request.revertType;
        response.decks = sender.Data.playerDeck ?? [];
        sender.Data.playerCard?.Clear();
        sender.Data.playerChest?.Clear();
        // The operation starts from the emptied collections, and its result becomes the answer.
        // Other types succeed without it.
        return request.revertType == WithStartingCards ? new NewPlayerDataGOP_Standard().execute(sender.Data) : GameOPResultCode.Success;
    }
}
