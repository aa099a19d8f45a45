/*
 * Reports that one slot's details have been seen; the request carries the slot's key and id
 * string, the local operation only the key.
 */
namespace ZarnGame.Client;

public sealed class ShopSlotInfoIsSeenRequestAndResponseHandler(int slotDbKey, string shopSlotIdStr, Action<ShopSlotInfoIsSeenResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ShopSlotInfoIsSeenResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ShopSlotInfoIsSeenRequest(slotDbKey, shopSlotIdStr), new ShopSlotInfoIsSeenGOP(slotDbKey));
}
