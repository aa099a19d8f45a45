/*
 * Finds the slot in the sender's own shop and compares it with what the client showed. Then the
 * purchase operation, the ad token and the hooks run in turn, each only while the result is still
 * a success. Chests, counters and the answer follow once they have all agreed. A refusal is
 * returned as it is, with nothing reverted here, since the contract of IPurchaseHook has it undo
 * the whole purchase.
 */
namespace ZarnGame.Server;

/// <summary>Sells the sender's own slot. The slot in the request only says what the player was shown.</summary>
public sealed class BuyShopItemHandler : RequestHandler<BuyShopItemRequest, BuyShopItemResponse>
{
    protected override GameOPResultCode Handle(BuyShopItemRequest request, BuyShopItemResponse response, Account sender)
    {
        // Slots paid with Cash or Soul are refused here. As && binds tighter than ||, a shop that
        // the last check doesn't show is refused only while it is AbleToBuy.
        if (request.slot is not { } shown || sender.Data.GetShopByShopId(request.shopId) is not { } shop
            || !shop.slotTable.TryGetValue(shown.sequence, out var slot) || slot.paymentType is EShopPayment.Cash or EShopPayment.Soul
            || !sender.Data.CheckShowShopMain(shop) && shop.AbleToBuy)
        {
            return GameOPResultCode.ShopItemNotExist;
        }
        // The price test accepts a price that has fallen since it was shown: with 100 in the
        // request, 80 passes and 120 doesn't.
        if (shop.hasEnded || slot.CurrentPrice > request.price || !slot.CheckClientDataConsistantWithServer(shown) || !slot.AreItemsTheSame(shown))
            return GameOPResultCode.ShopDataAreNotConsistentWithServer;

        response.soldAt = Now;
        var purchase = new BuyShopItemGOP(slot, shop.shopId);
        var result = purchase.execute(sender.Data);
        // The token is used only after the operation has succeeded, so a purchase that fails there
        // doesn't count as a use.
        if (result.IsGeneralSuccsess() && slot.paymentType == EShopPayment.Advertisement)
            result = Get<TimeTokens>().Use(sender, slot.paymentStrParam, request.adTokenKey);
        foreach (var hook in Server.All<IPurchaseHook>())
        {
            if (result.IsGeneralSuccsess()) result = hook.OnPurchase(sender, purchase, response);
        }
        if (!result.IsGeneralSuccsess()) return result;

        GiveChests(purchase, response, sender);
        slot.boughtCount++;
        shop.totalBoughtCount++;
        slot.firstBonusAvalible = slot.newbieBonusAvalible = false;
        if (shop.shopType == EShopType.CycleChest) response.refreshedShopTable = Get<Shops>().Renew(sender, RefreshResourceType.Default, EShopType.CycleChest);
        // Looked up again, because the renewal above can store another instance under the same id.
        response.shop = sender.Data.GetShopByShopId(shop.shopId);
        response.slot = slot;
        return GameOPResultCode.Success;
    }

    private void GiveChests(BuyShopItemGOP purchase, BuyShopItemResponse response, Account buyer)
    {
        foreach (var item in purchase.slot!.itemList.Where(static item => item.rewardType == EShopItemType.Chest))
        {
            for (var i = 0; i < item.quantity; i++)
            {
                var roll = purchase.GetChest(buyer.Data, item.itemName, buyer.Player.ArenaLV);
                // Done after each roll, so that the next chest of this type finds the pool already
                // reduced. A quantity of 3 means three rolls and three removals.
                FeaturedCards.RemoveGiven(buyer.Data, item.itemName, roll);
                (response.openChests ??= []).Add(Get<ChestTable>().Give(buyer, roll));
            }
        }
        if (!purchase.isBuyingFortuneChest) return;
        FeaturedCards.RenewFortuneCards(buyer.Data);
        response.isBuyingFortuneChest = true;
        response.fortuneCardList = buyer.Data.fortuneCardList;
    }
}
