/*
 * Pairs each ad request to the server with the handling of its answer. A handler's Send builds the
 * request from the constructor's values, the template base receives the callback for the typed
 * response, and the ErrorHandle overrides choose how a failure code is shown. ConnectionController
 * has shortcuts that create a handler and send it in one call. FinishRewardedAdEventHandler reacts
 * to an event instead of answering a request.
 */
namespace ZarnGame.Client;

/// <summary>Asks for the record of an ad that is about to be shown.</summary>
public sealed class GetAdSerialNumberRequestAndResponseHandler(string adType, Action<GetAdSerialNumberResponse>? callback)
    : TemplateRequestAndResponseHandler<GetAdSerialNumberResponse>(callback)
{
    public override void Send() => Send(new GetAdSerialNumberRequest(adType));
}

// The three requests below only report an ad as finished. They grant nothing, and no screen sends them.

public sealed class FinishRewardedAdRequestAndResponseHandler(int serialNumber, string tokenType, Action<FinishRewardedAdResponse>? callback = null)
    : TemplateRequestAndResponseHandler<FinishRewardedAdResponse>(callback)
{
    public override void Send() => Send(new FinishRewardedAdRequest(serialNumber, tokenType));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);
}

/// <summary>
/// The request carries neither a serial number nor an item, so it doesn't say which ad it stands
/// for.
/// </summary>
public sealed class PoorDeviceSendFakeFinishAdRequestAndResponseHandler(Action<PoorDeviceSendFakeFinishAdResponse>? callback = null)
    : TemplateRequestAndResponseHandler<PoorDeviceSendFakeFinishAdResponse>(callback)
{
    public override void Send() => Send(new PoorDeviceSendFakeFinishAdRequest());

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);
}

public sealed class PrivilegePlayerSendFakeFinishAdRequestAndResponseHandler(string itemName, Action<PrivilegePlayerSendFakeFinishAdResponse>? callback = null)
    : TemplateRequestAndResponseHandler<PrivilegePlayerSendFakeFinishAdResponse>(callback)
{
    public override bool BlocksInput => true;

    /// <summary>
    /// Passes a Subscription_SkipAdGOP along with the request, which the other handlers here don't
    /// do.
    /// </summary>
    public override void Send() => Send(new PrivilegePlayerSendFakeFinishAdRequest(itemName), new Subscription_SkipAdGOP());

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowLifeTimeMessage(errorCode.getDisplayString());
}

/// <summary>An event without a record means that the server could not find the ad.</summary>
public sealed class FinishRewardedAdEventHandler : TemplateEventHandler<FinishRewardedAdEvent>
{
    protected override void Handle(FinishRewardedAdEvent e)
    {
        // An event with a record needs nothing here; just the missing record ends the waiting
        // panel and shows an error.
        if (e.adRecord is not null) return;
        Screens.ClosePopupAfterSecond<WaitingPanel>(0.1f);
        Screens.ShowErrorMessage(GameOPResultCode.ADToken_NotFound, 1.5f);
    }
}

public partial class ConnectionController
{
    /// <summary>
    /// Send returns nothing, so the callback is the caller's way to get the response.
    /// </summary>
    public void SendGetAdSerialNumberRequest(string adType, Action<GetAdSerialNumberResponse> callback) =>
        new GetAdSerialNumberRequestAndResponseHandler(adType, callback).Send();

    /// <summary>
    /// No callback is given, so the caller isn't told of the response.
    /// </summary>
    public void SendPrivilegeSkipAdRequest(string itemName) => new PrivilegePlayerSendFakeFinishAdRequestAndResponseHandler(itemName).Send();
}
