/*
 * Gives callers one method for each shop request, so that they needn't build handlers themselves.
 * Each call makes a new handler and sends it at once, and callbacks may be left out.
 */
namespace ZarnGame.Client;

public partial class ConnectionController
{
    public void SendGetShopItemRequest(Action? onReceived = null) => new GetShopItemRequestAndResponseHandler(onReceived).Send();

    /// <summary>
    /// Asks for the default kind of refresh; another kind needs its handler built directly.
    /// </summary>
    public void SendRefreshShopItemRequest(Action? onRefreshed = null) =>
        new RefreshShopItemRequestAndResponseHandler(onRefreshed, RefreshResourceType.Default).Send();

    public void SendVisitShopMainRequest(string shopGroupId, int isForce, Action<ShopMainIsSeenResponse>? callback = null) =>
        new ShopMainIsSeenRequestAndResponseHandler(shopGroupId, isForce, callback).Send();

    public void SendVisitShopSlotInfoRequest(int slotDbKey, string shopSlotIdStr, Action<ShopSlotInfoIsSeenResponse>? callback = null) =>
        new ShopSlotInfoIsSeenRequestAndResponseHandler(slotDbKey, shopSlotIdStr, callback).Send();

    /// <summary>
    /// Reports several slots in one request, where SendVisitShopSlotInfoRequest reports a single
    /// one.
    /// </summary>
    public void SendVisistShopSlotsRequest(List<int> slotDbKeys, Action<ShopSlotListIsSeenResponse>? callback = null) =>
        new ShopSlotListIsSeenRequestAndResponseHandler(slotDbKeys, callback).Send();

    public void SendTriggerShopSlotDiscountRequest(string packageName, Action<TriggerShopSlotDiscountResponse>? callback = null) =>
        new TriggerShopSlotDiscountRequestAndResponseHandler(packageName, callback).Send();
}
