/*
 * Reports several slots as seen in one request, with the same list of keys going to the request
 * and to the local operation.
 */
namespace ZarnGame.Client;

public sealed class ShopSlotListIsSeenRequestAndResponseHandler(List<int> slotDbKeys, Action<ShopSlotListIsSeenResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ShopSlotListIsSeenResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ShopSlotListIsSeenRequest(slotDbKeys), new ShopSlotListIsSeenGOP(slotDbKeys));
}
