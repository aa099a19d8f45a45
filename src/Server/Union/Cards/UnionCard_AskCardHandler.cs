/*
 * Opens a card request in two stages: the operation puts it into the sender's data, then
 * CardRequests opens it in the union and CardRequestRules counts it by rarity.
 */
namespace ZarnGame.Server;

public sealed class UnionCard_AskCardHandler : RequestHandler<UnionCard_AskCardRequest, UnionCard_AskCardResponse>
{
    protected override GameOPResultCode Handle(UnionCard_AskCardRequest request, UnionCard_AskCardResponse response, Account sender)
    {
        if (Get<Unions>().Execute(sender, new UnionCard_AskCardGOP(request.cardID)) is var allowed and not GameOPResultCode.Success) return allowed;
        // Only a successful operation leads here, so the union and the asking card are taken as
        // non-null.
        Get<CardRequests>().Open(Get<Unions>().Of(sender)!, sender, response.record = sender.Data.unionAskingCard!);
        response.askRarityRecord = CardRequestRules.CountRequest(sender.Data, CardRequestRules.RarityOf(request.cardID));
        return GameOPResultCode.Success;
    }
}
