/*
 * Runs the rules of all the sender's shops, and for an ad then renews the daily ones too, if the
 * limit and the ad claim allow it. The answer is filled last, so its cards and refresh marks are
 * those that the refresh left in the account.
 */
namespace ZarnGame.Server;

public sealed class RefreshShopItemHandler : RequestHandler<RefreshShopItemRequest, RefreshShopItemResponse>
{
    protected override GameOPResultCode Handle(RefreshShopItemRequest request, RefreshShopItemResponse response, Account sender)
    {
        var (data, player) = (sender.Data, sender.Player);
        var changes = Get<Shops>().Refresh(sender);
        if (request.ResourceType == RefreshResourceType.Ad)
        {
            if (data.AdRefreshShopCount >= GameDefinitions.Instance.SHOP_CAN_UPDATE_BY_AD_COUNT) return GameOPResultCode.ADToken_NoRefreshRemainCount;
            // Follows the limit check, so a request over the limit doesn't reach the ad records.
            var admission = Get<AdRecordTable>().Admit(sender, AdPlacementType.refreshDailyShop, request.adKey);
            if (!admission.IsGeneralSuccsess()) return admission;
            // A shop that both runs changed is sent once, in its later state.
            foreach (var (id, shop) in Get<Shops>().Renew(sender, RefreshResourceType.Ad, EShopType.DailyRefresh)) changes[id] = shop;
            data.AdRefreshShopCount++;
        }
        response.refreshedShopTable = changes;
        response.fortuneCards = data.fortuneCardList;
        response.chestFixCardTable = data.chestFixCardTable;
        response.lastRefreshTime = player.LastShopItemRefreshTime;
        response.lastRefreshArenaLv = player.LastRefreshArenaLv;
        response.lastRefreshPlayerLv = player.LastRefreshedPlayerLv;
        return GameOPResultCode.Success;
    }
}
