/*
 * Sends a gift request and, on success, lowers the client's own item count to match before
 * announcing the change, so that open screens redraw without asking for the data again.
 */
namespace ZarnGame.Client;

public sealed class UserSendShareGiftRequestResponseHandler(
    string playerItemID, string content, List<string> receiverKeys, Action<UserSendShareGiftResponse>? callback = null)
    : TemplateRequestAndResponseHandler<UserSendShareGiftResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new UserSendShareGiftRequest(content, playerItemID, receiverKeys));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(UserSendShareGiftResponse response)
    {
        // One copy goes to each receiver: 5 owned and 3 receivers leave 2. The entry stays even at
        // 0, and an item without an entry is skipped, though the change is still announced.
        if (Player.playerItems.TryGetValue(playerItemID, out var owned)) owned.itemNum -= receiverKeys.Count;
        ClientDataController.Instance.NotifyChanged(PlayerChange.Items);
    }
}
