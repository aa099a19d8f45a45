/*
 * Sets or clears one player flag, handing SendAndApply the request together with one step that
 * makes the change locally and one that restores the former value.
 */
namespace ZarnGame.Client;

public sealed class SetPlayerFlagRequestAndResponseHandler(
    string flagName,
    string flagValue,
    bool isClearFlag = false,
    Action<SetPlayerFlagResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SetPlayerFlagResponse>(callback)
{
    public override void Send()
    {
        // Read before sending, because applying the change overwrites it. A flag that was not set
        // gives null, so restoring clears it again.
        var former = Player.playerFlag?.GetValueOrDefault(flagName)?.flagValue;
        SendAndApply(
            new SetPlayerFlagRequest(flagName, flagValue, isClearFlag),
            player => Set(player, isClearFlag ? null : flagValue),
            player => Set(player, former));
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => connectionController.LoginFlow?.HideLoadingPanel();

    /// <param name="value"><c>null</c> clears the flag.</param>
    private void Set(PlayerData player, string? value)
    {
        if (value is null) player.ClearFlag(flagName);
        else player.SetFlag(flagName, value);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Flags);
    }
}
