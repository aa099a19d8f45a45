/*
 * Sends the chosen skin together with the game operation for its kind. The request type picks that
 * operation and also travels in the request, so the two can't disagree. Errors are shown as a
 * message.
 */
namespace ZarnGame.Client;

/// <summary>Puts a dice skin or a wonder skin in use.</summary>
public sealed class ChangePlayerDiceSkinRequestAndResponseHandler(
    string diceSkinIDToChange,
    Action<ChangePlayerDiceSkinResponse>? callback = null,
    ChangeDiceSkinRequestType requestType = ChangeDiceSkinRequestType.Dice)
    : TemplateRequestAndResponseHandler<ChangePlayerDiceSkinResponse>(callback)
{
    /// <summary>
    /// Callers may read the player's data in the callback: the dice page takes the skin in use from
    /// there to set its marks.
    /// </summary>
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(
        new ChangePlayerDiceSkinRequest(diceSkinIDToChange, requestType),
        requestType == ChangeDiceSkinRequestType.WonderSkin
            ? new ChangePlayerWonderSkinGOP(diceSkinIDToChange)
            : new ChangePlayerDiceSkinGOP(diceSkinIDToChange));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);
}
