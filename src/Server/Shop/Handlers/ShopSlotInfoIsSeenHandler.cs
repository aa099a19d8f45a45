/*
 * Marks a slot as seen if one of the sender's own shops holds its key. An account without a shop
 * table gets the same refusal as an unknown key.
 */
namespace ZarnGame.Server;

public sealed class ShopSlotInfoIsSeenHandler : RequestHandler<ShopSlotInfoIsSeenRequest, ShopSlotInfoIsSeenResponse>
{
    protected override GameOPResultCode Handle(ShopSlotInfoIsSeenRequest request, ShopSlotInfoIsSeenResponse response, Account sender) =>
        sender.Data.shopRefreshTable?.Values.SelectMany(static shop => shop.slotTable.Values).Any(slot => slot.slotKey == request.slotDbKey) == true
            ? new ShopSlotInfoIsSeenGOP(request.slotDbKey).execute(sender.Data)
            : GameOPResultCode.ShopItemNotExist;
}
