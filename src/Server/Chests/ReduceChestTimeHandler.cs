/*
 * Shortens a chest's wait once the ad record has admitted the request's ad.
 */
namespace ZarnGame.Server;

public sealed class ReduceChestTimeHandler : RequestHandler<ReduceChestTimeRequest, ReduceChestTimeResponse>
{
    protected override GameOPResultCode Handle(ReduceChestTimeRequest request, ReduceChestTimeResponse response, Account sender)
    {
        // Comes before the admission, so a chest already reduced is refused without touching the
        // ad record. An unknown key passes here.
        if (sender.Data.playerChest?.GetValueOrDefault(request.chestKey) is { HasReduce: true }) return GameOPResultCode.ADToken_ChestHasReduced;
        // Both chest offers share one placement.
        var admission = Get<AdRecordTable>().Admit(sender, AdPlacementType.reserveChest, request.adKey);
        return admission.IsGeneralSuccsess() ? new ReduceChestTimeGOP(request.chestKey, request.resource).execute(sender.Data) : admission;
    }
}
