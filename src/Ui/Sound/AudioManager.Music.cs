namespace ZarnGame.Ui;

/// <summary>One piece of music at a time. The next one fades in while the last one fades out.</summary>
public partial class AudioManager
{
    private static GameDefinitions Settings => GameDefinitions.Instance;

    /// <summary>A piece that plays already goes on. The empty one keeps the last one waiting, in case that is asked for again.</summary>
    public void PlayMusic(string name, bool loop = true, float delay = 0, Action? onFinish = null)
    {
        if (name == Settings.MUSIC_EMPTY_STRING)
        {
            PauseAudio(TAG_MUSIC);
            return;
        }
        if (loop && PlayerOf(TAG_MUSIC) is { } player && player.ContinueLoop(name)) return;
        StopAudio(TAG_MUSIC);
        PlayAudio(TAG_MUSIC, name, loop, delay, onFinish);
    }

    public void PlayEmptyMusic() => PlayMusic(Settings.MUSIC_EMPTY_STRING);

    public void PlayMainMusic() => PlayMusic(Settings.MUSIC_MAIN_STRING);

    public void PlayMatchMusic() => PlayMusic(Settings.MUSIC_MATCH_STRING);

    public void PlayLoginPanelMusic() => PlayMusic(Settings.MUSIC_LOGIN_STRING);

    /// <param name="name">Empty for the usual one.</param>
    public void PlayBattleMusic(string name) => PlayMusic(string.IsNullOrEmpty(name) ? Settings.MUSIC_BATTLE_STRING : name);

    /// <summary>A fanfare. If nothing else has begun by its end, the lobby's piece accompanies the result.</summary>
    /// <param name="win"><c>null</c> if nobody has won.</param>
    public void PlayBattleOver(bool? win)
    {
        var fanfare = win switch { true => Settings.MUSIC_BATTLE_WIN, false => Settings.MUSIC_BATTLE_LOSE, null => Settings.MUSIC_BATTLE_DRAW };
        PlayMusic(fanfare, loop: false, onFinish: () =>
        {
            if (PlayerOf(TAG_MUSIC) is { HasLoop: false }) PlayMainMusic();
        });
    }
}
