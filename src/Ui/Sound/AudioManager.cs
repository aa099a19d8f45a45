/*
 * Routes each request for sound to the AudioPlayer of its channel, which keeps the sources, volume
 * and mute state. Reading Instance makes the manager for the current world; OnCreated registers it
 * there and loads four channels, each with a player on a child object. The class's methods for
 * music, voices and effects choose a name or clip and then come through PlayAudio, StopAudio or
 * PauseAudio, or ask PlayerOf directly. A channel without a player is silent, and a play asked of
 * it counts as finished at once.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>All sounds of the game: music, voices, effects and emojis, each kind on a channel of its own.</summary>
public partial class AudioManager : Component
{
    public const EAudioType TAG_MUSIC = EAudioType.Music;
    public const EAudioType TAG_VOICE = EAudioType.Voice;
    public const EAudioType TAG_SOUNDFX = EAudioType.SoundFx;

    private const float FullSlider = 100;

    private static readonly WorldLocal<AudioManager?> current = new();

    private readonly Dictionary<EAudioType, AudioPlayer> m_players = [];

    /// <summary>Made when first asked for.</summary>
    public static AudioManager Instance =>
        current.Value == null ? new SceneObject(nameof(AudioManager)) { KeepOnSceneChange = true }.AddComponent<AudioManager>() : current.Value;

    protected override void OnCreated()
    {
        current.Value = this;
        var settings = GameDefinitions.Instance;
        Load(EAudioType.Music, settings.MUSIC_VOLUME / 100f);
        Load(EAudioType.Voice, settings.VOICE_VOLUME / 100f);
        Load(EAudioType.SoundFx, settings.SOUND_VOLUME / 100f);
        // Starts from the effects' volume, but is stored under its own key, so the two can differ
        // later.
        Load(EAudioType.Emoji, settings.SOUND_VOLUME / 100f);
    }

    /// <summary>
    /// Loading a channel again keeps its player and reads volume and mute anew from the
    /// preferences; defaultVolume serves where none is stored.
    /// </summary>
    public void Load(EAudioType channel, float defaultVolume)
    {
        if (!m_players.TryGetValue(channel, out var player)) m_players[channel] = player = new SceneObject($"{channel}", Transform).AddComponent<AudioPlayer>();
        player.Init(channel, defaultVolume);
    }

    public void PlayAudio(EAudioType channel, string name, bool loop = false, float delay = 0, Action? onFinish = null, string group = "")
    {
        if (PlayerOf(channel) is { } player) player.Play(name, loop, delay, onFinish, group);
        else onFinish?.Invoke();
    }

    public void PlayAudio(EAudioType channel, SoundClip? clip, bool loop = false, float delay = 0, Action? onFinish = null, string group = "")
    {
        if (PlayerOf(channel) is { } player) player.Play(clip, loop, delay, onFinish, group);
        else onFinish?.Invoke();
    }

    /// <summary>
    /// A group that has not played yet stops the whole channel, as an empty one does. Callbacks
    /// given as onFinish still run at their time, so they must check what plays by then.
    /// </summary>
    public void StopAudio(EAudioType channel, string group = "")
    {
        if (PlayerOf(channel) is { } player) player.Stop(group);
    }

    /// <summary>Silence on every channel.</summary>
    public void StopAll()
    {
        foreach (var player in m_players.Values)
        {
            player.Stop();
            player.ClearGroup();
        }
    }

    /// <summary>No channel plays any more until it is loaded again.</summary>
    public void ClearAll() => m_players.Clear();

    /// <summary>Holds what repeats, say for a film.</summary>
    public void PauseAudio(EAudioType channel)
    {
        if (PlayerOf(channel) is { } player) player.PauseAllClips();
    }

    /// <summary>
    /// Only paused loops go on; a stopped one has to be played again.
    /// </summary>
    public void Resume(EAudioType channel)
    {
        if (PlayerOf(channel) is { } player) player.ResumePlayingAllClips();
    }

    public void SetMuteStaus(EAudioType channel, bool mute)
    {
        if (PlayerOf(channel) is { } player) player.Mute = mute;
    }

    public bool GetMuteStaus(EAudioType channel) => PlayerOf(channel) is { Mute: true };

    /// <summary>
    /// Takes 0 to 1, changes sounds already playing and is stored in the preferences.
    /// </summary>
    public void SetVolume(EAudioType channel, float volume)
    {
        if (PlayerOf(channel) is { } player) player.Volume = volume;
    }

    public float GetVolume(EAudioType channel) => PlayerOf(channel) is { } player ? player.Volume : 0;

    /// <summary>Where a slider from 0 to 100 stands at the channel's volume. Half way sounds about half as loud.</summary>
    public float GetSlider(EAudioType channel) => FullSlider * MathF.Sqrt(GetVolume(channel));

    /// <summary>
    /// Squares what GetSlider takes the root of: position 50 gives volume 0.25, which reads back as
    /// 50.
    /// </summary>
    public void SetSlider(EAudioType channel, float position) => SetVolume(channel, MathF.Pow(position / FullSlider, 2));

    private AudioPlayer? PlayerOf(EAudioType channel) => m_players.GetValueOrDefault(channel);
}
