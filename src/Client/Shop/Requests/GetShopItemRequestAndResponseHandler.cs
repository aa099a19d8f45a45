/*
 * Fetches the whole shop table and swaps it in, so shops absent from the response disappear.
 */
namespace ZarnGame.Client;

/// <summary>Replaces all of the player's shops by the server's.</summary>
public sealed class GetShopItemRequestAndResponseHandler(Action? OnGetResponseCallback = null, Action<GetShopItemResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetShopItemResponse>(callback)
{
    public override void Send() => Send(new GetShopItemRequest());

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);

    protected override void OnSuccess(GetShopItemResponse response)
    {
        Player.shopRefreshTable = response.refreshedShopTable ?? [];
        ClientDataController.Instance.NotifyChanged(PlayerChange.Shops);
        // Runs last, so the callback already finds the new table in place and the change
        // announced.
        OnGetResponseCallback?.Invoke();
    }
}
