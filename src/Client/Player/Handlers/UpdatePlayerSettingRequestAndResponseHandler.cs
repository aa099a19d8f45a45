/*
 * Saves the player's settings on the server and applies them to the local player and to this
 * device's settings.
 */
namespace ZarnGame.Client;

public sealed class UpdatePlayerSettingRequestAndResponseHandler(PlayerSettingDBEntity playerSetting, Action<UpdatePlayerSettingResponse>? callback = null)
    : TemplateRequestAndResponseHandler<UpdatePlayerSettingResponse>(callback)
{
    public override void Send() => SendAndApply(new UpdatePlayerSettingRequest(playerSetting), player =>
    {
        // Settings the player already holds need no second load into the device's settings.
        if (player.playerSetting == playerSetting) return;
        player.playerSetting = playerSetting;
        ClientDataController.Instance.clientLocalData.LoadPlayerSettingFromDB(playerSetting);
    });
}
