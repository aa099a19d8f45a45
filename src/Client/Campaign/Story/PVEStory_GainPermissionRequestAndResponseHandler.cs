/*
 * Asks the server for a story permission, passing on the outcome of an ad, and stores the count
 * that comes back.
 */
namespace ZarnGame.Client;

public sealed class PVEStory_GainPermissionRequestAndResponseHandler(
    EAdHandleResultType adHandleType, string adToken, int adKey, bool isRewarded, Action<PVEStory_GainPermissionResponse>? callback = null)
    : TemplateRequestAndResponseHandler<PVEStory_GainPermissionResponse>(callback)
{
    public override void Send() => Send(new PVEStory_GainPermissionRequest(adHandleType, adToken, adKey, isRewarded));

    /// <summary>
    /// Shows the same message for every error code.
    /// </summary>
    public override void ErrorHandle(GameOPResultCode errorCode) => Say("NoSpareLeft");

    protected override void OnSuccess(PVEStory_GainPermissionResponse response)
    {
        // The message needs at least one permission, but the count is stored either way, so a 0 is
        // kept too.
        if (response.afterPermissionCount >= 1) Say("GainPermission");
        StoryPermissions.Store(response.afterPermissionCount);
    }

    private static void Say(string textId) => Screens.ShowLifeTimeMessage(Localizer.GetLocalization("StoryMode", textId));
}
