using Engine;

namespace ZarnGame.Client;

public partial class LoginNewVWendlePanel
{
    [Part] private readonly Image logoIcon = null!;
    [Part] private readonly Text txtVersion = null!;
    [Part] private readonly SceneObject loadingText = null!;
    [Part] private readonly SceneObject choiceGroup = null!;
    [Part] private readonly SceneObject selectLoginGroup = null!;
    [Part] private readonly SceneObject socialButton = null!;
    [Part] private readonly SceneObject appleButton = null!;
    [Part] private readonly SceneObject normalLoginGroup = null!;
    [Part] private readonly InputField accountInput = null!;
    [Part] private readonly InputField passwordInput = null!;
    [Part] private readonly SceneObject termsGroup = null!;
    [Part] private readonly Toggle acceptToggle = null!;
    [Part] private readonly ButtonAnimationComponent termsConfirmButton = null!;
    [Part] private readonly SceneObject tools = null!;
    [Part] private readonly SceneObject musicOff = null!;
    [Part] private readonly SceneObject videoButton = null!;

    /// <summary>Shows the ways to log in.</summary>
    public void ShowLoginPanel()
    {
        StopRoutine(loggingIn);
        ShowOnly(choiceGroup);
        normalLoginGroup.Active = GameDefinitions.Instance.OPEN_NORMAL_LOGIN_UI;
        selectLoginGroup.Active = GameDefinitions.Instance.OPEN_SELECT_LOGIN_UI || !normalLoginGroup.Active;
        passwordInput.Object.Active = selectLoginGroup.Active;
        // Other stored ids are secrets: the device's id or a token.
        var isTyped = Settings.storeLoginType is not (LoginType.SocialNet or LoginType.AppleSignIn) && Settings.storePlayerID != World.Current.Device.Id;
        (accountInput.Value, passwordInput.Value) = isTyped ? (Settings.storePlayerID, Settings.storePlayerPassword) : ("", "");
        ShowLoginBtns();
    }

    public void ShowTermsOfService()
    {
        StopRoutine(loggingIn);
        ShowOnly(termsGroup);
        OnToggleClicked(acceptToggle.IsOn);
    }

    public void OnToggleClicked(bool isOn) => termsConfirmButton.SetInteractableAndGrey(isOn);

    public void OnClick_TermsOfService() => World.Current.Device.OpenAddress(GameDefinitions.Instance.URL_TERMS_OF_SERVICE);

    public void OnClick_PrivacyPolicy() => World.Current.Device.OpenAddress(GameDefinitions.Instance.URL_PRIVACY_POLICY);

    public void OnClick_TurnOnOffMusic()
    {
        Settings.SwitchSoundAtLogin();
        ShowMusicSwitch();
    }

    public void OnClick_SelectLanguage()
    {
        if (Screens.PopupDirectly<SelectLanguagePopup>() is { } popup) popup.SetPopupMode(1);
    }

    public void OnClick_IntroVideo() => VideoManager.Instance.PlayVideo();

    public override void OnPress_SmartphonePrev() => QuitQuestion.Ask();

    private void LoadLogo() => logoIcon.Sprite = GameLogo.Of(GameLanguage.GetOrSetLanguage_InPlayerPref());

    private void ShowLoginBtns()
    {
        socialButton.Active = SocialKit is not null && Settings.clientFlagTable.GetValueOrDefault(OldPlayerFlag) == "true";
        appleButton.Active = appleAuthManager is not null;
    }

    private void ShowMusicSwitch() => musicOff.Active = !Settings.isDefaultMusicOn;

    private void ShowOnly(SceneObject group)
    {
        foreach (var other in (SceneObject[])[loadingText, choiceGroup, termsGroup]) other.Active = other == group;
        tools.Active = group != loadingText;
        videoButton.Active = VideoManager.HasVideo;
    }
}
