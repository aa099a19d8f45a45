/*
 * Starts a slot discount for the named package, through a request and a local operation that share
 * the name.
 */
namespace ZarnGame.Client;

public sealed class TriggerShopSlotDiscountRequestAndResponseHandler(string packageName, Action<TriggerShopSlotDiscountResponse>? callback = null)
    : TemplateRequestAndResponseHandler<TriggerShopSlotDiscountResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new TriggerShopSlotDiscountRequest(packageName), new TriggerShopSlotDiscountGOP(packageName));

    /// <summary>
    /// A discount changes what the shop's views show, so success announces a change of the shops.
    /// </summary>
    protected override void OnSuccess(TriggerShopSlotDiscountResponse response) => ClientDataController.Instance.NotifyChanged(PlayerChange.Shops);
}
