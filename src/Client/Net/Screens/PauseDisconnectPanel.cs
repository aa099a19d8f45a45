using Engine;

namespace ZarnGame.Client;

/// <summary>Shown after the game has logged out by itself: a click anywhere logs in again.</summary>
[ScreenRole(ScreenRoles.KeptAtLogout)]
public class PauseDisconnectPanel : UIPanelBase
{
    [Part] public SceneObject objPressAnyWhere = null!;
    [Part] public SceneObject objLoading = null!;
    [Part] public Text txtVersion = null!;

    public override bool isVeryImportant => true;

    public override void OnShow()
    {
        txtVersion.Content = string.Format(Localizer.GetLocalization("UICommonText", "Version"), World.Current.Device.Version);
        ToggleObjects(showHint: true, showLoading: false);
    }

    public void ToggleObjects(bool showHint, bool showLoading)
    {
        objPressAnyWhere.Active = showHint;
        objLoading.Active = showLoading;
    }

    public void OnClick_WholePage()
    {
        // A second click would start another login, which could end the first one's connection after it has succeeded.
        if (!objPressAnyWhere.Active) return;
        ToggleObjects(showHint: false, showLoading: true);
        var connection = ConnectionController.Instance;
        connection.SendLoginRequest(connection.storeLoginData, OfferAgainUnlessAccepted, OfferAgainUnlessAccepted);
    }

    public override void OnPress_SmartphonePrev() => OnClick_WholePage();

    private void OfferAgainUnlessAccepted(ResponseBase response)
    {
        if (this != null && !response.ResultCode.IsGeneralSuccsess()) ToggleObjects(showHint: true, showLoading: false);
    }
}
