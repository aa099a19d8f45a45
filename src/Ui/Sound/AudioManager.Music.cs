namespace ZarnGame.Ui;

/// <summary>One piece of music at a time.</summary>
public partial class AudioManager
{
    private static GameDefinitions Settings => GameDefinitions.Instance;

    public void PlayMusic(string name, bool loop = true, float delay = 0, Action? onFinish = null)
    {
        StopAudio(TAG_MUSIC);
        PlayAudio(TAG_MUSIC, name, loop, delay, onFinish);
    }

    public void PlayEmptyMusic() => PlayMusic(Settings.MUSIC_EMPTY_STRING);

    public void PlayMainMusic() => PlayMusic(Settings.MUSIC_MAIN_STRING);

    public void PlayMatchMusic() => PlayMusic(Settings.MUSIC_MATCH_STRING);

    public void PlayLoginPanelMusic() => PlayMusic(Settings.MUSIC_LOGIN_STRING);

    /// <param name="name">Empty for the usual one.</param>
    public void PlayBattleMusic(string name) => PlayMusic(string.IsNullOrEmpty(name) ? Settings.MUSIC_BATTLE_STRING : name);

    public void PlayBattleOver(bool win) => PlayMusic(win ? Settings.MUSIC_BATTLE_WIN : Settings.MUSIC_BATTLE_LOSE, loop: false);
}
