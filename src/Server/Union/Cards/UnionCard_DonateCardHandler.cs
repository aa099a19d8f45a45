/*
 * Donates to a union card request through CardRequests.Donate, which also hands back the request
 * entity for the response.
 */
namespace ZarnGame.Server;

public sealed class UnionCard_DonateCardHandler : RequestHandler<UnionCard_DonateCardRequest, UnionCard_DonateCardResponse>
{
    protected override GameOPResultCode Handle(UnionCard_DonateCardRequest request, UnionCard_DonateCardResponse response, Account sender)
    {
        var donation = new UnionCard_DonateCardGOP(request.askCardKey);
        var result = Get<CardRequests>().Donate(sender, request.askCardKey, donation, out response.askingCardEntity);
        // Read after Donate, because the operation object carries the rewards out of that call.
        response.rewardList = donation.listOfReward;
        return result;
    }
}
