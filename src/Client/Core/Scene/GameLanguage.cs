using Engine;

namespace ZarnGame;

/// <summary>The language that the player has chosen.</summary>
public static class GameLanguage
{
    private static readonly WorldLocal<Action<bool>?> reload = new();

    public static IReadOnlyList<string> All { get; } = ["en", "zh"];

    /// <summary>The stored choice, or else Chinese on a Chinese system and English on all others.</summary>
    public static string Chosen
    {
        get
        {
            var device = World.Current.Device;
            if (device.Preferences.GetText(ClientLocalData.PLAYER_LANGUAGE_NAME) is { Length: > 0 } own) return own;
            return device.Language.StartsWith("zh", StringComparison.Ordinal) ? "zh" : "en";
        }
    }

    /// <summary>
    /// Starts the game anew when its texts have changed. It is told whether that happens before the login; after
    /// it, the player is logged out without being forgotten.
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
