using Engine;

namespace ZarnGame.Ui;

/// <summary>The language that the player has chosen.</summary>
public static class GameLanguage
{
    private static readonly WorldLocal<Action<bool>?> reload = new();

    /// <summary>The language whose texts are shown.</summary>
    public static string Chosen => TableOf(StoredOrSystem);

    private static string StoredOrSystem =>
        World.Current.Device.Preferences.GetText(ClientLocalData.PLAYER_LANGUAGE_NAME) is { Length: > 0 } own and not "EMPTY" ? own : GetSystemLanguage();

    /// <summary>"cn" for Simplified Chinese, "zh" for other Chinese, "en" for every other language.</summary>
    public static string GetSystemLanguage() => World.Current.Device.Language.Split('-') switch
    {
        ["zh", "CN" or "SG" or "Hans", ..] => "cn",
        ["zh", ..] => "zh",
        _ => "en",
    };

    /// <summary>The player's choice; the first start makes the system's language that choice.</summary>
    public static string GetOrSetLanguage_InPlayerPref()
    {
        var language = StoredOrSystem;
        World.Current.Device.Preferences.SetText(ClientLocalData.PLAYER_LANGUAGE_NAME, language);
        return language;
    }

    /// <summary>Simplified Chinese has no texts of its own.</summary>
    public static string TableOf(string language) => language == "cn" ? "zh" : language;

    /// <summary>
    /// Sets the callback that restarts the game after a language change. Its argument is true before the login; afterwards the player is logged out,
    /// keeping the stored login.
    /// </summary>
    public static void WhenChanged(Action<bool>? call) => reload.Value = call;

    /// <summary>Sets the language of a world that has shown nothing yet, as if the player had chosen it earlier.</summary>
    public static void Preset(string language)
    {
        GameWorld.EnterContext();
        World.Current.Device.Preferences.SetText(ClientLocalData.PLAYER_LANGUAGE_NAME, language);
        GameContext.Current.Language = language;
    }

    public static void Change(string language, bool isBeforeLogin)
    {
        var settings = ClientDataController.Instance.clientLocalData;
        settings.playerLanguage = language;
        settings.SetToPlayerPref(ClientLocalData.PLAYER_LANGUAGE_NAME);
        World.Current.Device.Preferences.Save();
        GameExcelManagerLoader.initialLocalization(language);
        // Templates hold texts, too.
        WorldTemplates.Current.Forget();
        reload.Value?.Invoke(isBeforeLogin);
    }
}
