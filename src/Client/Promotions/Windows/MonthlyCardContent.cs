using Engine;

namespace ZarnGame.Client;

/// <summary>The window of a monthly card: what it gives at once, and what it gives each day.</summary>
public class MonthlyCardContent : PackageContentBase
{
    [Part] private SingleShopEventItemGroupSubItem atOnce = null!;
    [Part] private SingleShopEventItemGroupSubItem daily = null!;

    public override void Init(ShopSlotDBEntity slot)
    {
        atOnce.SetData(slot.itemList[0], order: 1);
        var gift = new Subscription_DailyReceiveGOP(slot.paymentStrParam).DailyGift;
        if (ShopSlotItemDBEntity.GetShopSlotItemDataBySingleFinalRewardData(gift) is { } item) daily.SetData(item, order: 1);
    }
}
