/*
 * Passes the keys to the operation and answers with those of the slots it lists for updating, not
 * with the requested ones. A null list counts as empty.
 */
namespace ZarnGame.Server;

public sealed class ShopSlotListIsSeenHandler : RequestHandler<ShopSlotListIsSeenRequest, ShopSlotListIsSeenResponse>
{
    protected override GameOPResultCode Handle(ShopSlotListIsSeenRequest request, ShopSlotListIsSeenResponse response, Account sender)
    {
        var marking = new ShopSlotListIsSeenGOP(request.slotDbKeys ?? []);
        marking.execute(sender.Data);
        response.slotDbKeys = marking.slotsToUpdate.ConvertAll(static slot => slot.slotKey);
        return marking.result;
    }
}
