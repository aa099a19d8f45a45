/*
 * Passes the donation to CardRequests.Donate and reads the rewards back from the operation object
 * afterwards; the call's out value is discarded.
 */
namespace ZarnGame.Server;

public sealed class DonateCardHandler : RequestHandler<DonateCardRequest, DonateCardResponse>
{
    protected override GameOPResultCode Handle(DonateCardRequest request, DonateCardResponse response, Account sender)
    {
        var donation = new DonateCardGOP(request.askingRecordKey);
        var result = Get<CardRequests>().Donate(sender, request.askingRecordKey, donation, out _);
        response.rewards = donation.listOfReward;
        return result;
    }
}
