/*
 * Reacts to each purchase by checking whether a gift is due, and lets the purchase succeed either
 * way.
 */
namespace ZarnGame.Server;

/// <summary>Mails the gift for a player's first purchase of a product.</summary>
internal sealed class FirstPaymentGift : ServerService, IPurchaseHook
{
    public GameOPResultCode OnPurchase(Account buyer, BuyShopItemGOP purchase, BuyShopItemResponse response)
    {
        // Relies on the progress already including this purchase, so 1 means the first one.
        var isFirst = purchase.slot!.Product != null && buyer.Data.missionChain![EMissionChainType.CumulatedPayTime].NowProgress == 1;
        if (isFirst && buyer.Data.FirstPaymentMission?.rewardExcelEntity is { } gift)
            Get<PostOffice>().SendRewards(buyer.Key, PlayerData.FirstPayment, gift.contentList);
        return GameOPResultCode.Success;
    }
}
