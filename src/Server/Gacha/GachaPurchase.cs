namespace ZarnGame.Server;

/// <summary>Makes the draws that a shop purchase contains. If there is nothing to draw, the purchase is undone.</summary>
internal sealed class GachaPurchase : ServerService, IPurchaseHook
{
    public GameOPResultCode OnPurchase(Account buyer, BuyShopItemGOP purchase, BuyShopItemResponse response)
    {
        foreach (var (gachaId, count) in purchase.todoGacha)
        {
            var drawn = GachaSystem.Instance.GetRewardsByGachaIDAndNum(gachaId, count, buyer.Data);
            if (drawn.Count == 0) return GameOPResultCode.ShopItemNotExist;
            new ApplyFinalRewardGOP(drawn.ConvertAll(static item => item.ToReward())).execute(buyer.Data);
            if (drawn.Exists(static item => item.IsDecoration)) Get<Homelands>().CountDecorations(buyer);
            (response.allGachaRewardDic ??= [])[gachaId] = drawn;
        }
        return GameOPResultCode.Success;
    }
}
