/*
 * Collects the cards of the sender's own request through a union operation, then closes the
 * request and reports the reward.
 */
namespace ZarnGame.Server;

public sealed class UnionCard_ReceiveCardHandler : RequestHandler<UnionCard_ReceiveCardRequest, UnionCard_ReceiveCardResponse>
{
    protected override GameOPResultCode Handle(UnionCard_ReceiveCardRequest request, UnionCard_ReceiveCardResponse response, Account sender)
    {
        var collection = new UnionCard_ReceiveRewardGOP(request.targetRequestKey);
        if (Get<Unions>().Execute(sender, collection) is var allowed and not GameOPResultCode.Success) return allowed;
        Get<CardRequests>().CloseOwn(sender);
        // Read after CloseOwn, so that the response shows what closing has left in the sender's
        // data.
        response.record = sender.Data.unionAskingCard;
        response.reward = collection.rewardFromRecieve;
        return GameOPResultCode.Success;
    }
}
