/*
 * Replaces the sender's settings with the client's, after copying over the stored values that a
 * client may not choose: both keys and the name count.
 */
namespace ZarnGame.Server;

public sealed class UpdatePlayerSettingHandler : RequestHandler<UpdatePlayerSettingRequest, UpdatePlayerSettingResponse>
{
    private const int MaxLanguageLength = 30;

    protected override GameOPResultCode Handle(UpdatePlayerSettingRequest request, UpdatePlayerSettingResponse response, Account sender)
    {
        // The pattern also refuses a null setting or a null language; 30 characters still pass.
        if (request.playerSetting is not { language.Length: <= MaxLanguageLength } wanted) return GameOPResultCode.UnknowError;
        var stored = sender.Data.playerSetting!;
        // The count decides what a new name costs.
        wanted.Key = stored.Key;
        wanted.PlayerKey = stored.PlayerKey;
        wanted.EditNameCount = stored.EditNameCount;
        sender.Data.playerSetting = wanted;
        return GameOPResultCode.Success;
    }
}
