/*
 * Reports that a shop group has been seen, giving Send a request and a local operation built from
 * the same group id and isForce.
 */
namespace ZarnGame.Client;

public sealed class ShopMainIsSeenRequestAndResponseHandler(string shopGroupId, int isForce, Action<ShopMainIsSeenResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ShopMainIsSeenResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ShopMainIsSeenRequest(shopGroupId, isForce), new ShopMainIsSeenGOP(shopGroupId, isForce));
}
