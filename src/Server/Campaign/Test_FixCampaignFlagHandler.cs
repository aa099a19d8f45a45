/*
 * Sets or clears the cleared state of the listed campaigns for the sender and answers with the
 * pairs it applied.
 */
namespace ZarnGame.Server;

public sealed class Test_FixCampaignFlagHandler : RequestHandler<Test_FixCampaignFlagRequest, Test_FixCampaignFlagResponse>
{
    protected override GameOPResultCode Handle(Test_FixCampaignFlagRequest request, Test_FixCampaignFlagResponse response, Account sender)
    {
        // Pairs by position up to the shorter list, so 3 ids with 2 flags change at most 2
        // campaigns. Unknown ids are dropped.
        var flags = (request.campaignID_l ?? []).Zip(request.isSuccess_l ?? [])
            .Where(static flag => CampaignExcelManager.Instance.GetDataByID(flag.First) != null).ToList();
        foreach (var (id, isCleared) in flags)
            sender.Data.SetCampaignCleared(id, isCleared);
        response.campaignID_l = flags.ConvertAll(static flag => flag.First);
        response.isSuccess_l = flags.ConvertAll(static flag => flag.Second);
        return GameOPResultCode.Success;
    }
}
