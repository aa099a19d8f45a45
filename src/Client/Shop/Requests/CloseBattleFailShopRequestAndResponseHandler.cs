/*
 * Sends the close request together with the operation for the same shop ID, and announces a change
 * of the shops once it has succeeded.
 */
namespace ZarnGame.Client;

public sealed class CloseBattleFailShopRequestAndResponseHandler(string shopId, Action<CloseBattleFailShopResponse>? callback = null)
    : TemplateRequestAndResponseHandler<CloseBattleFailShopResponse>(callback)
{
    public override void Send() => Send(new CloseBattleFailShopRequest(shopId), new CloseBattleFailShopGOP(shopId));

    protected override void OnSuccess(CloseBattleFailShopResponse response) => ClientDataController.Instance.NotifyChanged(PlayerChange.Shops);
}
