/*
 * Sends a flag name and value to the server without changing the local flags here. An error hides
 * the loading panel if there is a login flow.
 */
namespace ZarnGame.Client;

public sealed class SetPlayerMultiFlagRequestAndResponseHandler(string flagName, string flagValue, Action<SetPlayerMultiFlagResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SetPlayerMultiFlagResponse>(callback)
{
    public override void Send() => Send(new SetPlayerMultiFlagRequest(flagName, flagValue));

    public override void ErrorHandle(GameOPResultCode errorCode) => connectionController.LoginFlow?.HideLoadingPanel();
}
