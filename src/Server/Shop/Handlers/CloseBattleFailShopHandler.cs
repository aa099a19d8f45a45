/*
 * Closes an offer only if the id leads to a BattleFail shop of the sender's own; an unknown id and
 * another type get the same refusal.
 */
namespace ZarnGame.Server;

public sealed class CloseBattleFailShopHandler : RequestHandler<CloseBattleFailShopRequest, CloseBattleFailShopResponse>
{
    protected override GameOPResultCode Handle(CloseBattleFailShopRequest request, CloseBattleFailShopResponse response, Account sender) =>
        sender.Data.GetShopByShopId(request.shopId) is { shopType: EShopType.BattleFail } offer
            ? new CloseBattleFailShopGOP(offer.shopId).execute(sender.Data)
            : GameOPResultCode.ShopItemNotExist;
}
