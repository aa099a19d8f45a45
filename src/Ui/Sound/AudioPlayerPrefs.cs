using Engine;

namespace ZarnGame.Ui;

/// <summary>What the player has set for each channel, kept between starts.</summary>
public static class AudioPlayerPrefs
{
    public const int MUTE_STATUS_OFF = 0;
    public const int MUTE_STATUS_ON = 1;
    public const string PREF_VOLUME = "volumn";
    public const string PREF_MUTE = "mute";

    /// <summary>An earlier default. Opening the settings stored it, so it was nobody's choice.</summary>
    private const float FormerMusicVolume = 0.3f;

    private static Preferences Stored => World.Current.Device.Preferences;

    public static string GetPrefKey(EAudioType channel, string suffix) => $"{channel}_{suffix}";

    /// <summary>What is stored says whether the channel sounds.</summary>
    public static void SetMuteStatus(EAudioType channel, bool mute) => Stored.SetInt(GetPrefKey(channel, PREF_MUTE), mute ? MUTE_STATUS_OFF : MUTE_STATUS_ON);

    public static bool GetMuteStatus(EAudioType channel) => Stored.GetInt(GetPrefKey(channel, PREF_MUTE), MUTE_STATUS_ON) == MUTE_STATUS_OFF;

    public static void SetVolume(EAudioType channel, float volume) => Stored.SetFloat(GetPrefKey(channel, PREF_VOLUME), volume);

    public static float GetVolume(EAudioType channel, float otherwise)
    {
        var stored = Stored.GetFloat(GetPrefKey(channel, PREF_VOLUME), otherwise);
        return channel == EAudioType.Music && stored == FormerMusicVolume ? otherwise : stored;
    }
}
