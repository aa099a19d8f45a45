/*
 * Claims a card's expert reward for a given number of uses, filling the response with the rewards
 * and chests.
 */
namespace ZarnGame.Server;

public sealed class ReceiveCardExpertPointRewardHandler : RequestHandler<ReceiveCardExpertPointRewardRequest, ReceiveCardExpertPointRewardResponse>
{
    protected override GameOPResultCode Handle(ReceiveCardExpertPointRewardRequest request, ReceiveCardExpertPointRewardResponse response, Account sender)
    {
        var claim = new ReceiveCardExpertPointRewardGOP(request.cardID, request.useTime);
        var result = Get<Rewards>().Claim(sender, claim, out response.finalRewardData, out response.chestRewards);
        // Written only after a successful claim, so the table holds no refused ones.
        if (result.IsGeneralSuccsess()) Get<ExpertClaimTable>().Record(sender, request.cardID, request.useTime);
        return result;
    }
}
