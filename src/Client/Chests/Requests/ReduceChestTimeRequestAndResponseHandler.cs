/*
 * Shortens a chest's countdown in return for an ad.
 */
namespace ZarnGame.Client;

public sealed class ReduceChestTimeRequestAndResponseHandler(
    int chestID, ReduceChestTimeResourceType resource, Action<ReduceChestTimeResponse>? callback, int adKey, bool isRewarded)
    : ChestRequestHandler<ReduceChestTimeResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send()
    {
        // Any other resource ends here, with neither a check nor a request.
        if (resource == ReduceChestTimeResourceType.Ad)
            SendChecked(new ReduceChestTimeRequest(chestID, resource, adKey, isRewarded), new ReduceChestTimeGOP(chestID, resource));
    }
}
