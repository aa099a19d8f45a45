/*
 * Gives the stored fields their working types: switches are kept as 1 or 0 and read as bool, and
 * enums are kept as a number or a name. A setter changes memory, and for sound also the audio
 * channels at once, but doesn't save anything. ClientDataController.ChangeSettings calls
 * SetToPlayerPref and sends the settings to the server after a change, so a change made directly
 * on these properties needs those steps too.
 */
using Engine;

namespace ZarnGame.Ui;

public partial class ClientLocalData
{
    public bool music_on
    {
        get => m_music_on == 1;
        set
        {
            // The channel takes the opposite of the switch, since it asks for mute. It is told on
            // each assignment, even of an equal value, which is how LoadPlayerSettingFromDB brings
            // the account's choice to the audio.
            m_music_on = Stored(value);
            AudioManager.Instance.SetMuteStaus(EAudioType.Music, !value);
        }
    }

    public bool voice_on
    {
        get => m_voice_on == 1;
        set
        {
            m_voice_on = Stored(value);
            AudioManager.Instance.SetMuteStaus(EAudioType.Voice, !value);
        }
    }

    public bool soundFx_on
    {
        get => m_soundFx_on == 1;
        set
        {
            m_soundFx_on = Stored(value);
            // Emojis have no switch of their own here; they follow the sound effects, so both
            // channels must be set together.
            AudioManager.Instance.SetMuteStaus(EAudioType.SoundFx, !value);
            AudioManager.Instance.SetMuteStaus(EAudioType.Emoji, !value);
        }
    }

    /// <summary>Volumes are kept with their channels. These are the positions of their sliders, from 0 to 100.</summary>
    public float storeMusicVolume
    {
        get => AudioManager.Instance.GetSlider(EAudioType.Music);
        set => AudioManager.Instance.SetSlider(EAudioType.Music, value);
    }

    public float storeVoiceVolume
    {
        get => AudioManager.Instance.GetSlider(EAudioType.Voice);
        set => AudioManager.Instance.SetSlider(EAudioType.Voice, value);
    }

    public float storeSEVolume
    {
        // Reads the sound effects' slider alone, though the setter moves the emojis' as well; a
        // separate change of the emoji slider wouldn't show here.
        get => AudioManager.Instance.GetSlider(EAudioType.SoundFx);
        set
        {
            AudioManager.Instance.SetSlider(EAudioType.SoundFx, value);
            AudioManager.Instance.SetSlider(EAudioType.Emoji, value);
        }
    }

    /// <summary>
    /// Not the same as soundFx_on: this switch has its own field and tells the audio nothing. As
    /// with the switches below, only a stored 1 reads as on, and any other number as off.
    /// </summary>
    public bool SFX_on { get => m_SFX_on == 1; set => m_SFX_on = Stored(value); }
    public bool notification_on { get => m_notification_on == 1; set => m_notification_on = Stored(value); }
    public bool hasAcceptTermsOfService { get => mHasAcceptTermsOfService == 1; set => mHasAcceptTermsOfService = Stored(value); }
    public bool autoUpgradeWonder { get => m_AutoUpgradeWonder == 1; set => m_AutoUpgradeWonder = Stored(value); }
    public bool showDestination { get => m_ShowDestination == 1; set => m_ShowDestination = Stored(value); }
    public bool useFatFinger { get => m_UseFatFinger == 1; set => m_UseFatFinger = Stored(value); }
    public bool castCardDirectly { get => m_castCardDirectly == 1; set => m_castCardDirectly = Stored(value); }
    public bool cardDescComplicated { get => m_cardDescComplicated == 1; set => m_cardDescComplicated = Stored(value); }
    public bool dontShow_ann { get => mDontShow_ann == 1; set => mDontShow_ann = Stored(value); }
    public bool useEmojiMute { get => m_UseEmojiMute == 1; set => m_UseEmojiMute = Stored(value); }
    public bool haveSeenFirstRechargeGiftInfo { get => m_HaveSeenFirstRechargeGiftInfo == 1; set => m_HaveSeenFirstRechargeGiftInfo = Stored(value); }
    public bool UseLongTokenSNLogin { get => mUseLongTokenSNLogin == 1; set => mUseLongTokenSNLogin = Stored(value); }
    public bool battleWonderDesc { get => m_BattleWonderDesc == 1; set => m_BattleWonderDesc = Stored(value); }
    public bool hasSeenStartVideo { get => m_HasSeenStartVideo == 1; set => m_HasSeenStartVideo = Stored(value); }
    public bool UseHomeland { get => m_UseHomeland == 1; set => m_UseHomeland = Stored(value); }
    public bool showEnemyUseCardAnim { get => m_ShowEnemyUseCardAnim == 1; set => m_ShowEnemyUseCardAnim = Stored(value); }
    public bool showGridEffectAnim { get => m_ShowGridEffectAnim == 1; set => m_ShowGridEffectAnim = Stored(value); }

    public LoginType storeLoginType { get => mStoreLoginType; set => mStoreLoginType = value; }
    public string playerLanguage { get => mPlayerLanguage; set => mPlayerLanguage = value; }
    public int dontShowDay_ann { get => mDontShowDay_ann; set => mDontShowDay_ann = value; }
    public int cardSortingMethod { get => m_cardSortingMethod; set => m_cardSortingMethod = value; }
    public int charSortingMethod { get => m_charSortingMethod; set => m_charSortingMethod = value; }
    public int UseHomelandIndex { get => m_UseHomelandIndex; set => m_UseHomelandIndex = value; }

    public EBattelControlSimplifiedMode castCardSimplified
    {
        // Kept as a byte, the form in which the account's settings carry it. The cast doesn't
        // check that the number has a name in the enum, so callers may get one without.
        get => (EBattelControlSimplifiedMode)m_castCardSimplified;
        set => m_castCardSimplified = (byte)value;
    }

    public EBattelControlSimplifiedMode cardControlType
    {
        // TryParse also accepts digits, so a text such as "99" would parse to a mode that doesn't
        // exist; IsDefined rejects it. Unknown names and undefined numbers both end as Normal.
        get => Enum.TryParse<EBattelControlSimplifiedMode>(mCardControlType, out var mode) && Enum.IsDefined(mode) ? mode : EBattelControlSimplifiedMode.Normal;
        set => mCardControlType = value.ToString();
    }

    /// <summary>Without a stored account the device itself is one.</summary>
    public string storePlayerID
    {
        // The first read without an account writes the device's id into the field, so later reads
        // return the same text and a later save sees it too. Assigning "" brings the device's id
        // back on the next read.
        get => mStorePlayerID == "" ? mStorePlayerID = World.Current.Device.Id : mStorePlayerID;
        set => mStorePlayerID = value;
    }

    public string storePlayerPassword { get => mStorePlayerPassword; set => mStorePlayerPassword = value; }

    /// <summary>
    /// The counterpart of the getters' test for 1; both must change together.
    /// </summary>
    private static int Stored(bool isOn) => isOn ? 1 : 0;
}
