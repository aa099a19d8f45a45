/*
 * Checks the request with AskForCardGOP, then puts a new request in the sender's account and has
 * CardRequests open it in their union.
 */
namespace ZarnGame.Server;

/// <summary>Its answer has no room for the request, so an event brings it.</summary>
public sealed class AskForCardHandler : RequestHandler<AskForCardRequest, AskForCardResponse>
{
    protected override GameOPResultCode Handle(AskForCardRequest request, AskForCardResponse response, Account sender)
    {
        if (Get<Unions>().Execute(sender, new AskForCardGOP(request.cardID)) is var allowed and not GameOPResultCode.Success) return allowed;
        var own = sender.Data.unionAskingCard = CardRequestRules.NewRequest(sender.Data, request.cardID);
        Get<CardRequests>().Open(Get<Unions>().Of(sender)!, sender, own);
        // Open has given the request its key by now, and the client needs it in the event.
        Server.Send(sender.Key, new UnionCard_UpdatePlayerAskingCardEvent(own));
        return GameOPResultCode.Success;
    }
}
