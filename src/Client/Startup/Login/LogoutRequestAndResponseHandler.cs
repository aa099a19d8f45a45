namespace ZarnGame.Client;

/// <summary>A logout that waits for the server's answer, unlike <see cref="ConnectionController.SendLogoutRequest"/>.</summary>
public sealed class LogoutRequestAndResponseHandler(bool clearPlayerPrefLoginData, Action<LogOutResponse>? callback = null)
    : TemplateRequestAndResponseHandler<LogOutResponse>(callback)
{
    public override void Send() => Send(new LogOutRequest());

    protected override void OnSuccess(LogOutResponse response) => connectionController.SendLogoutRequest(clearPlayerPrefLoginData, isForceReload: false);
}
