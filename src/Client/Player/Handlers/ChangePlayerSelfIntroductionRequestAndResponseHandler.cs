/*
 * Sends the player's new self-introduction after masking banned words. On success it announces the
 * profile change and closes the edit popup; on an error the popup is not closed here.
 */
namespace ZarnGame.Client;

public sealed class ChangePlayerSelfIntroductionRequestAndResponseHandler(
    string selfIntroductionToChange,
    Action<ChangePlayerSelfIntroductionResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerSelfIntroductionResponse>(callback)
{
    public override void Send()
    {
        // Masked once and used for both the request and the local operation, so the two carry the
        // same text.
        var masked = BanWordExcelManager.Instance.HarmonyString(selfIntroductionToChange);
        Send(new ChangePlayerSelfIntroductionRequest(masked), new ChangePlayerSelfIntroductionGOP(masked));
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => ShowErrorPopup(errorCode);

    protected override void OnSuccess(ChangePlayerSelfIntroductionResponse response)
    {
        ClientDataController.Instance.NotifyChanged(PlayerChange.Profile);
        Screens.ClosePopupDirectly<ChangeSelfIntroductionPanel>();
    }
}
