/*
 * Marks a shop or a group as seen if the id is in the group table or among the sender's shops; a
 * null id is refused.
 */
namespace ZarnGame.Server;

public sealed class ShopMainIsSeenHandler : RequestHandler<ShopMainIsSeenRequest, ShopMainIsSeenResponse>
{
    protected override GameOPResultCode Handle(ShopMainIsSeenRequest request, ShopMainIsSeenResponse response, Account sender) =>
        request.shopGroupId is { } id && (ShopMainGroupExcelManager.Instance.GetDataByID(id) != null || sender.Data.GetShopByShopId(id) != null)
            ? new ShopMainIsSeenGOP(id, request.isForce).execute(sender.Data)
            : GameOPResultCode.ShopItemNotExist;
}
