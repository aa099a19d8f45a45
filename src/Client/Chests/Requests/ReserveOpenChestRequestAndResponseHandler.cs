/*
 * Reserves the opening of a chest through an ad or a privilege, each with its own operation to
 * check and apply.
 */
namespace ZarnGame.Client;

public sealed class ReserveOpenChestRequestAndResponseHandler(
    int chestID, ReserveChestResourceType resource, Action<ReserveOpenChestResponse>? callback, int adKey, bool isRewarded)
    : ChestRequestHandler<ReserveOpenChestResponse>(callback)
{
    public override void Send()
    {
        // The ad's key and its rewarded flag travel with the request; the privilege sends NoAdKey
        // instead.
        if (resource == ReserveChestResourceType.Ad)
            SendChecked(new ReserveOpenChestRequest(chestID, resource, adKey, isRewarded), new NOSubscription_ReserveOpenChestGOP(chestID));
        else if (resource == ReserveChestResourceType.Priviledge)
            SendChecked(new ReserveOpenChestRequest(chestID, resource, AdRules.NoAdKey), new Subscription_ReserveOpenChestGOP(chestID));
    }

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        connectionController.UpdateChestList();
        base.ErrorHandle(errorCode);
    }
}
