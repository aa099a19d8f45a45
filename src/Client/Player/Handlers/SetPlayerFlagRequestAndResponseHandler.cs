namespace ZarnGame.Client;

public sealed class SetPlayerFlagRequestAndResponseHandler(
    string flagName,
    string flagValue,
    bool isClearFlag = false,
    Action<SetPlayerFlagResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SetPlayerFlagResponse>(callback)
{
    public override void Send() => SendAndApply(new SetPlayerFlagRequest(flagName, flagValue, isClearFlag), player =>
    {
        if (isClearFlag) player.ClearFlag(flagName);
        else player.SetFlag(flagName, flagValue);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Flags);
    });

    public override void ErrorHandle(GameOPResultCode errorCode) => connectionController.LoginFlow?.HideLoadingPanel();
}
