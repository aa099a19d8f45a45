/*
 * Sends campaign ids with their cleared flags and, once the answer arrives, stores the flags it
 * returns for the player.
 */
namespace ZarnGame.Client;

/// <summary>For testers: sets whether campaigns are cleared.</summary>
public sealed class Test_FixCampaignFlagRequestAndResponseHandler(
    List<string> campaignIDs, List<bool> isSuccess, Action<Test_FixCampaignFlagResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_FixCampaignFlagResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new Test_FixCampaignFlagRequest(campaignIDs, isSuccess));

    protected override void Handle(Test_FixCampaignFlagResponse response)
    {
        // Ids and flags are paired by position up to the end of the shorter list, and a null list
        // counts as empty.
        foreach (var (id, isCleared) in (response.campaignID_l ?? []).Zip(response.isSuccess_l ?? [])) Player.SetCampaignCleared(id, isCleared);
    }
}
