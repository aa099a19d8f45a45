/*
 * Sends the binding request and, on success, makes the returned account the current one, both in
 * memory and in the settings stored on this device. SocialNetBindingPanel opens the waiting panel
 * before it calls Send, and Handle closes it again.
 */
namespace ZarnGame.Client;

/// <summary>Binds the account to a social-network user; from then on this device logs in as that user.</summary>
public sealed class BindingWithSocialNetRequestAndResponseHandler(LoginData bindingData, Action<BindingWithSocialNetResponse>? callback = null)
    : TemplateRequestAndResponseHandler<BindingWithSocialNetResponse>(callback)
{
    public override void Send() => Send(new BindingWithSocialNetRequest(bindingData));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (errorCode == GameOPResultCode.NoAccountOrPasswordError) Tell("BindingError");
    }

    protected override void Handle(BindingWithSocialNetResponse response)
    {
        // Closed before the base class handles the response, whatever the result, so the player is
        // not left waiting after a refusal.
        Screens.ClosePopupDirectly<WaitingPanel>();
        base.Handle(response);
    }

    protected override void OnSuccess(BindingWithSocialNetResponse response)
    {
        // Without an account in the response nothing is replaced and no success message appears.
        if (response.retData is not { } account) return;
        Player.playerDBEntity = account;
        if (Player.loginData is { } login) login.LoginMethod = account.LoginMethod;
        var settings = ClientDataController.Instance.clientLocalData;
        settings.storeLoginType = account.LoginMethod;
        settings.storePlayerID = account.LongToken;
        settings.storePlayerPassword = account.AccountPwdHashed;
        // Comes after the login type, id and password are set, so that the three are stored
        // together.
        settings.SetToPlayerPref();
        if (Screens.IsPanelExist<OptionsPanel>()) Screens.GetPopup<OptionsPanel>().SetAllButton();
        Tell("BindingSuccess");
    }

    private static void Tell(string id) =>
        Screens.Popup<OneButtonPopUpPanel>().InitPanel(Localizer.GetLocalization(SocialNetBindingPanel.Category, id));
}
