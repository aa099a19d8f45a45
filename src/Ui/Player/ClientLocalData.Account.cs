namespace ZarnGame.Ui;

// The account's settings hold for all devices: each login brings them here, and each change goes back.
public partial class ClientLocalData
{
    private bool isSoundChosenAtLogin;

    /// <summary>Switches the sound on the login screen, where the account isn't known yet.</summary>
    public void SwitchSoundAtLogin()
    {
        isDefaultMusicOn = !isDefaultMusicOn;
        music_on = isDefaultMusicOn;
        soundFx_on = isDefaultMusicOn;
        isSoundChosenAtLogin = true;
    }

    /// <summary>Carries the choice over into the account that has logged in.</summary>
    /// <returns>False if there was none.</returns>
    public bool TakeSoundChosenAtLogin()
    {
        if (!isSoundChosenAtLogin) return false;
        isSoundChosenAtLogin = false;
        music_on = isDefaultMusicOn;
        soundFx_on = isDefaultMusicOn;
        return true;
    }

    public void LoadPlayerSettingFromDB(PlayerSettingDBEntity setting)
    {
        music_on = setting.music;
        voice_on = setting.voice;
        soundFx_on = setting.sound_Fx;
        SFX_on = setting.SFX;
        notification_on = setting.notification;
        autoUpgradeWonder = setting.autoUpgradeWonder;
        showDestination = setting.showDestination;
        useFatFinger = setting.fatFinger;
        castCardDirectly = setting.castCardDirectly;
        m_castCardSimplified = setting.castCardSimplified;
        // A new account has no language yet; the device's is a choice already.
        if (setting.HasLanguage) playerLanguage = setting.language;
        useEmojiMute = setting.emojiMute;
        cardDescComplicated = setting.cardDescComplicated;
        cardSortingMethod = setting.cardSortingMethod;
        charSortingMethod = setting.charSortingMethod;
        battleWonderDesc = setting.battleWonderDesc;
        UseHomeland = setting.IsUsingHomeLandMap;
        UseHomelandIndex = setting.UsingHomelandIndex;
        lastPVEStorySeriesID = setting.lastPVEStorySeriesID;
        showEnemyUseCardAnim = setting.showEnemyUseCardAnim;
        showGridEffectAnim = setting.showGridEffectAnim;
        SetToPlayerPref();
    }

    public PlayerSettingDBEntity GetPlayerSettingDBEntity(PlayerSettingDBEntity? previous) => new()
    {
        Key = previous?.Key ?? 0,
        PlayerKey = previous?.PlayerKey ?? "",
        EditNameCount = previous?.EditNameCount ?? 0,
        music = music_on,
        voice = voice_on,
        sound_Fx = soundFx_on,
        SFX = SFX_on,
        notification = notification_on,
        autoUpgradeWonder = autoUpgradeWonder,
        showDestination = showDestination,
        fatFinger = useFatFinger,
        castCardDirectly = castCardDirectly,
        castCardSimplified = m_castCardSimplified,
        language = playerLanguage,
        emojiMute = useEmojiMute,
        cardDescComplicated = cardDescComplicated,
        cardSortingMethod = cardSortingMethod,
        charSortingMethod = charSortingMethod,
        battleWonderDesc = battleWonderDesc,
        IsUsingHomeLandMap = UseHomeland,
        UsingHomelandIndex = UseHomelandIndex,
        lastPVEStorySeriesID = lastPVEStorySeriesID,
        showEnemyUseCardAnim = showEnemyUseCardAnim,
        showGridEffectAnim = showGridEffectAnim,
    };
}
