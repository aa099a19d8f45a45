/*
 * Answers the requests with which clients report a finished ad. The first finds the record that
 * GetAdSerialNumberHandler had created and describes it back to the client. The second succeeds
 * without a check, and the third answers with the result of a subscription check.
 */
namespace ZarnGame.Server;

// Clients report finished ads with these requests. Nothing verifies a report, so none of them grants anything.

public sealed class FinishRewardedAdHandler : RequestHandler<FinishRewardedAdRequest, FinishRewardedAdResponse>
{
    protected override GameOPResultCode Handle(FinishRewardedAdRequest request, FinishRewardedAdResponse response, Account sender)
    {
        // Somebody else's record gets the same answer as a missing one. The record isn't consumed
        // here: AdRecordTable.Admit does that when a request claims the ad.
        if (Get<AdRecordTable>().Peek(request.serialNumber) is not { } ad || ad.PlayerKey != sender.Key) return GameOPResultCode.ADToken_NotFound;
        // The placement comes from the stored record, not from the request.
        response.clientRecord = new()
        {
            key = ad.key,
            PlayerKey = sender.Key,
            tokenType = ad.RewardItem,
            callbackType = ClientRewardAd_CallbackType.GetReward,
            recordTime = Now,
            result = GameOPResultCode.Success,
        };
        return GameOPResultCode.Success;
    }
}

public sealed class PoorDeviceSendFakeFinishAdHandler : RequestHandler<PoorDeviceSendFakeFinishAdRequest, PoorDeviceSendFakeFinishAdResponse>
{
    protected override GameOPResultCode Handle(PoorDeviceSendFakeFinishAdRequest request, PoorDeviceSendFakeFinishAdResponse response, Account sender) =>
        GameOPResultCode.Success;
}

public sealed class PrivilegePlayerSendFakeFinishAdHandler : RequestHandler<PrivilegePlayerSendFakeFinishAdRequest, PrivilegePlayerSendFakeFinishAdResponse>
{
    /// <summary>
    /// Calls the operation's check alone, without executing it, and passes its result code on.
    /// </summary>
    protected override GameOPResultCode Handle(
        PrivilegePlayerSendFakeFinishAdRequest request, PrivilegePlayerSendFakeFinishAdResponse response, Account sender) =>
        new Subscription_SkipAdGOP().check(sender.Data);
}
