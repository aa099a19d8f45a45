/*
 * Shows the client's stored settings and writes the player's changes back to them. OnShow fills
 * the controls, and the handlers named OnClick, SetToggle and Set…Volume do the reverse. Switches
 * go through ChangeSettings, while volumes are assigned directly to the settings object. Logging
 * out is a routine of its own, which stores and uploads the settings before it sends the request.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The settings. Changes take effect and are saved at once.</summary>
public class OptionsPanel : UIPopupBase
{
    private const string Category = "UIOptionPanel";
    /// <summary>
    /// Both the button's visibility and its click look the feature up by this id, so they must use
    /// the same one.
    /// </summary>
    private const string ContactFeature = "contact";

    /// <summary>The longest that a logout waits for the server to store the settings.</summary>
    private const float UploadSeconds = 3;

    [Part] private Slider musicSlider = null!;
    [Part] private Slider soundSlider = null!;
    [Part] private Slider voiceSlider = null!;
    [Part] private Text musicNumber = null!;
    [Part] private Text soundNumber = null!;
    [Part] private Text voiceNumber = null!;
    [Part] private Toggle musicSwitch = null!;
    [Part] private Toggle soundSwitch = null!;
    [Part] private Toggle voiceSwitch = null!;
    [Part] private Toggle notificationSwitch = null!;
    [Part] private Toggle upgradeWonderSwitch = null!;
    [Part] private Toggle showDestinationSwitch = null!;
    [Part] private Text languageText = null!;
    [Part] private Text versionText = null!;
    [Part] private ButtonAnimationComponent socialNetButton = null!;
    [Part] private Text socialNetText = null!;
    [Part] private SceneObject contactButton = null!;
    [Part] private SceneObject privacyButton = null!;
    [Part] private SceneObject termsButton = null!;

    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    public override void OnShow()
    {
        base.OnShow();
        Show(musicSlider, musicNumber, Settings.storeMusicVolume);
        Show(soundSlider, soundNumber, Settings.storeSEVolume);
        Show(voiceSlider, voiceNumber, Settings.storeVoiceVolume);
        SetAllButton();
        // Before the player's data is loaded there is no code, and the text with the version alone
        // is used. One Format call serves both texts, because it ignores arguments that a text
        // does not use.
        var code = Player.playerDBEntity?.invitationCode ?? "";
        var format = Localizer.GetLocalization(Category, code == "" ? "VersionOnly" : "VersionAndCode");
        versionText.Content = string.Format(format, Object.World.Device.Version, code);
    }

    /// <summary>
    /// Refreshes everything but the volumes and the version text, which only OnShow sets.
    /// </summary>
    public void SetAllButton()
    {
        musicSwitch.IsOn = Settings.music_on;
        soundSwitch.IsOn = Settings.soundFx_on;
        voiceSwitch.IsOn = Settings.voice_on;
        notificationSwitch.IsOn = Settings.notification_on;
        // Hides the toggle's parent object, not just the toggle, on platforms without
        // notifications.
        notificationSwitch.Transform.Parent!.Object.Active = PlatformKits.Current.Notifications is not null;
        upgradeWonderSwitch.IsOn = Settings.autoUpgradeWonder;
        showDestinationSwitch.IsOn = Settings.showDestination;
        languageText.Content = LanguageExcelManager.Instance.GetDataByID(Localizer.LanguageName)?.name ?? "";
        var isConnected = Player.IsConnectSNID();
        socialNetButton.Object.Active = PlatformKits.Current.SocialNet is not null;
        // Once an account is connected, the button stays visible but grey and cannot be pressed
        // again.
        socialNetButton.SetInteractableAndGrey(!isConnected);
        socialNetText.Content = Localizer.GetLocalization(Category, isConnected ? "Connected" : "Disconnected");
        contactButton.Active = LobbyFeatures.Find(ContactFeature) is not null;
        privacyButton.Active = GameDefinitions.Instance.URL_PRIVACY_POLICY != "";
        termsButton.Active = GameDefinitions.Instance.URL_TERMS_OF_SERVICE != "";
    }

    /// <summary>
    /// The assignment also yields the value for the label. The label rounds and the setting does
    /// not: 62.7 is stored as it is and shown as 63.
    /// </summary>
    public void SetMusicVolume(float value) => Show(musicNumber, Settings.storeMusicVolume = value);

    public void SetSEVolume(float value) => Show(soundNumber, Settings.storeSEVolume = value);

    public void SetVoiceVolume(float value) => Show(voiceNumber, Settings.storeVoiceVolume = value);

    public void OnClick_Music(bool isOn) => Change(settings => settings.music_on = isOn);

    public void OnClick_SoundFx(bool isOn) => Change(settings => settings.soundFx_on = isOn);

    public void OnClick_Voice(bool isOn) => Change(settings => settings.voice_on = isOn);

    /// <summary>
    /// The stored choice and the notification manager are separate, so both have to be told.
    /// </summary>
    public void OnClick_Notification(bool isOn)
    {
        Change(settings => settings.notification_on = isOn);
        if (isOn) NotificationManager.Instance.SetOn();
        else NotificationManager.Instance.SetOff();
    }

    public void SetToggle_UpgradeWonder(bool isOn) => Change(settings => settings.autoUpgradeWonder = isOn);

    public void SetToggle_ShowDestination(bool isOn) => Change(settings => settings.showDestination = isOn);

    public void OnClick_Language()
    {
        // The mode is set only if the popup really opened.
        if (Screens.PopupDirectly<SelectLanguagePopup>() is { } popup) popup.SetPopupMode(0);
    }

    /// <summary>
    /// The routine runs on Screens and not on this panel, so the logout does not depend on the
    /// panel staying open.
    /// </summary>
    public void OnClick_Logout() => Screens.Ask(Localizer.GetLocalization(Category, "ConfirmLogout"), () => Screens.StartRoutine(LogOut()));

    public void OnClick_SocialNet() => SocialNetBindingPanel.Begin();

    public void OnClick_Maintenance() => Screens.PopupDirectly<MaintenancePopup>();

    public void OnClick_ContactUs() => LobbyFeatures.Open(ContactFeature);

    public void OnClick_Privacy() => Object.World.Device.OpenAddress(GameDefinitions.Instance.URL_PRIVACY_POLICY);

    public void OnClick_TermsOfService() => Object.World.Device.OpenAddress(GameDefinitions.Instance.URL_TERMS_OF_SERVICE);

    public void OnClick_Credits() => Screens.PopupDirectly<CreditsPopup>();

    public void OnClick_Close() => Screens.ClosePopupDirectly<OptionsPanel>();

    private static void Show(Slider slider, Text number, float value)
    {
        slider.Value = value;
        Show(number, value);
    }

    private static void Show(Text number, float value) => number.Content = $"{value:0}";

    private static void Change(Action<ClientLocalData> change) => ClientDataController.Instance.ChangeSettings(change);

    /// <summary>Disconnecting drops what is still unsent, so the upload goes first.</summary>
    private static IEnumerator LogOut()
    {
        // Set before the panel is shown, because the wait below can last several seconds.
        Screens.GetPanel<LoadingPanel>().autoClose = false;
        Screens.ShowPanel<LoadingPanel>();
        // Counted in real time. Starting at 100, the wait ends at 103 at the latest, or sooner
        // once the server has answered.
        var (isStored, deadline) = (false, Clock.RealTime + UploadSeconds);
        // The local copy is written first, so the settings are kept on the device even if the
        // upload does not finish in time.
        Settings.SetToPlayerPref();
        // The callback sets the captured flag, which the loop below checks once per frame. If it
        // never comes, the logout is only delayed, not blocked.
        ClientDataController.Instance.UpdatePlayerSettingToServer(() => isStored = true);
        while (!isStored && Clock.RealTime < deadline) yield return null;
        // Also clears the stored login data.
        ConnectionController.Instance.SendLogoutRequest(clearPlayerPrefLoginData: true, isForceReload: false);
    }

    /// <summary>
    /// Ties the lobby button with this id to the panel.
    /// </summary>
    private sealed class Feature : LobbyFeature
    {
        public override string ButtonId => "option";

        public override void OnClick() => Screens.Popup<OptionsPanel>();
    }
}
