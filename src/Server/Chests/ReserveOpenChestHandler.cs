/*
 * Reserves the opening of a chest in one of two ways, chosen by the request's resource.
 */
namespace ZarnGame.Server;

public sealed class ReserveOpenChestHandler : RequestHandler<ReserveOpenChestRequest, ReserveOpenChestResponse>
{
    protected override GameOPResultCode Handle(ReserveOpenChestRequest request, ReserveOpenChestResponse response, Account sender)
    {
        // Only the Ad resource goes through the ad record; every other value is left to the
        // subscription operation to judge.
        if (request.resource != ReserveChestResourceType.Ad) return new Subscription_ReserveOpenChestGOP(request.chestKey).execute(sender.Data);
        var admission = Get<AdRecordTable>().Admit(sender, AdPlacementType.reserveChest, request.adKey);
        return admission.IsGeneralSuccsess() ? new NOSubscription_ReserveOpenChestGOP(request.chestKey).execute(sender.Data) : admission;
    }
}
