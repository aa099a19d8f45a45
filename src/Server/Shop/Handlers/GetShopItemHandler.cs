/*
 * Answers with the shop table as the account holds it, without running the shop rules first.
 */
namespace ZarnGame.Server;

public sealed class GetShopItemHandler : RequestHandler<GetShopItemRequest, GetShopItemResponse>
{
    protected override GameOPResultCode Handle(GetShopItemRequest request, GetShopItemResponse response, Account sender)
    {
        response.refreshedShopTable = sender.Data.shopRefreshTable;
        return GameOPResultCode.Success;
    }
}
