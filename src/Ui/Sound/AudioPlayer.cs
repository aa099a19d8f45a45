using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Plays the sounds of one channel. Each sound gets its own object, destroyed when it ends.</summary>
public class AudioPlayer : Component
{
    private const string SourcePrefix = "Audio: ";

    /// <summary>Seconds in which music comes and goes.</summary>
    private const float MusicFade = 1;

    /// <summary>Seconds within which equal sounds would be heard as a single one that is too loud.</summary>
    private const float SameMoment = 0.05f;

    private readonly Dictionary<string, SoundClip> m_audioClips = [];
    private readonly Dictionary<string, SceneObject> m_groupAudio = [];
    private readonly Dictionary<string, AudioSource> m_loopAudio = [];

    /// <summary>How far each piece of music had come when it was stopped.</summary>
    private readonly Dictionary<string, float> m_places = [];

    /// <summary>The last play of each clip.</summary>
    private readonly Dictionary<SoundClip, AudioSource> m_latest = [];
    private EAudioType m_tag;
    private float m_volume;
    private bool m_isMute;

    /// <summary>The player looks at another window.</summary>
    private bool m_isAway;

    /// <summary>The last play that was asked for. It may wait for its delay still.</summary>
    private Routine? Cor_CreateAudio;

    /// <summary>Silent sounds run on.</summary>
    public bool Mute
    {
        get => m_isMute;
        set
        {
            m_isMute = value;
            AudioPlayerPrefs.SetMuteStatus(m_tag, value);
            RefreshMute();
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => m_volume;
        set
        {
            m_volume = value;
            AudioPlayerPrefs.SetVolume(m_tag, value);
            foreach (var source in Object.GetComponentsInChildren<AudioSource>(includeInactive: true)) source.Volume = value;
        }
    }

    public void Init(EAudioType channel, float defaultVolume)
    {
        m_tag = channel;
        m_audioClips.Clear();
        m_groupAudio.Clear();
        m_loopAudio.Clear();
        m_volume = AudioPlayerPrefs.GetVolume(channel, defaultVolume);
        m_isMute = AudioPlayerPrefs.GetMuteStatus(channel);
    }

    public void Play(string name, Action? onFinish = null, string group = "") => Play(name, false, 0, onFinish, group);

    public void Play(string name, float delay, Action? onFinish = null, string group = "") => Play(name, false, delay, onFinish, group);

    public void Play(string name, bool loop, Action? onFinish = null, string group = "") => Play(name, loop, 0, onFinish, group);

    /// <summary>A missing sound is over at once.</summary>
    public void Play(string name, bool loop, float delay, Action? onFinish = null, string group = "")
    {
        if (!m_audioClips.TryGetValue(name, out var clip))
        {
            if (Load(name) is not { } loaded)
            {
                onFinish?.Invoke();
                return;
            }
            m_audioClips[name] = clip = loaded;
        }
        Start(clip, loop, delay, onFinish, group);
    }

    public void Play(SoundClip? clip, bool loop, float delay, Action? onFinish = null, string group = "")
    {
        if (clip is null)
        {
            onFinish?.Invoke();
            return;
        }
        m_audioClips.TryAdd(clip.Name, clip);
        Start(m_audioClips[clip.Name], loop, delay, onFinish, group);
    }

    /// <summary>Stops the group when it has played before, else the whole channel.</summary>
    public void Stop(string group = "")
    {
        var target = group != "" && m_groupAudio.TryGetValue(group, out var known) && known != null ? known : Object;
        Cor_CreateAudio?.Stop();
        Cor_CreateAudio = null;
        foreach (var source in target.GetComponentsInChildren<AudioSource>(includeInactive: true))
        {
            if (!source.Name.StartsWith(SourcePrefix, StringComparison.Ordinal)) continue;
            // One that was stopped earlier in this frame is at 0 by now.
            if (source.Loop && (source.IsPlaying || source.IsPaused) && source.Clip is { Name: var clip })
            {
                m_places[clip] = source.Time;
                if (m_loopAudio.GetValueOrDefault(clip) == source) m_loopAudio.Remove(clip);
            }
            // The object stays until the frame ends, but the same sound may begin anew.
            source.Stop();
            Destroy(source.Object);
        }
    }

    /// <summary>Tells whether a repeated sound plays or is paused.</summary>
    public bool HasLoop => m_loopAudio.Values.Any(static source => source != null);

    /// <summary>Lets the repeated sound go on, also if it was paused. Tells whether there is one.</summary>
    public bool ContinueLoop(string clipName)
    {
        if (m_loopAudio.GetValueOrDefault(clipName) is not { } source || source == null) return false;
        source.Resume();
        return true;
    }

    public void StopLoop(string clipName)
    {
        if (m_loopAudio.Remove(clipName, out var source) && source != null) Destroy(source.Object);
    }

    public void ClearGroup()
    {
        foreach (var group in m_groupAudio.Values) Destroy(group);
        m_groupAudio.Clear();
    }

    public void PauseAllClips()
    {
        foreach (var source in m_loopAudio.Values.Where(static source => source != null)) source.Pause();
    }

    public void ResumePlayingAllClips()
    {
        foreach (var source in m_loopAudio.Values.Where(static source => source != null)) source.Resume();
    }

    protected override void OnFocusChanged(bool focused)
    {
        m_isAway = !focused;
        RefreshMute();
    }

    /// <summary>Music keeps nobody company who is busy elsewhere. What happens in the game can still call them.</summary>
    private bool IsSilent => m_isMute || (m_isAway && m_tag == EAudioType.Music);

    private void RefreshMute()
    {
        foreach (var source in Object.GetComponentsInChildren<AudioSource>(includeInactive: true)) source.Mute = IsSilent;
    }

    private void Start(SoundClip clip, bool loop, float delay, Action? onFinish, string group)
    {
        Cor_CreateAudio = StartRoutine(CreateAudioSource(new AudioInfo(clip, loop, delay, group)));
        if (onFinish is not null) StartRoutine(DelayedCallback(delay + clip.Length, onFinish));
    }

    private IEnumerator CreateAudioSource(AudioInfo info)
    {
        if (info.Delay > 0) yield return Wait.Seconds(info.Delay);
        Cor_CreateAudio = null;
        if (!info.IsLoop && HasJustBegun(info.Clip)) yield break;
        var source = new SceneObject(SourcePrefix + info.Clip.Name, ParentOf(info.Group)).AddComponent<AudioSource>();
        source.Clip = info.Clip;
        source.Loop = info.IsLoop;
        source.Volume = m_volume;
        source.Mute = IsSilent;
        source.FadeTime = m_tag == EAudioType.Music ? MusicFade : 0;
        source.Play(m_tag == EAudioType.Music && info.IsLoop ? m_places.GetValueOrDefault(info.Clip.Name) : 0);
        source.DestroyAtEnd = true;
        m_latest[info.Clip] = source;
        if (!info.IsLoop) yield break;
        StopLoop(info.Clip.Name);
        m_loopAudio[info.Clip.Name] = source;
    }

    private bool HasJustBegun(SoundClip clip) =>
        m_latest.GetValueOrDefault(clip) is { } last && last != null && last.IsPlaying && last.Time < SameMoment;

    private static IEnumerator DelayedCallback(float seconds, Action call)
    {
        yield return Wait.Seconds(seconds);
        call();
    }

    private Transform ParentOf(string group)
    {
        if (group == "") return Transform;
        if (!m_groupAudio.TryGetValue(group, out var known) || known == null) m_groupAudio[group] = known = new SceneObject(group, Transform);
        return known.Transform;
    }

    private SoundClip? Load(string name) => m_tag switch
    {
        EAudioType.Music => StaticDataGetter.FindAsset<SoundClip>("Audio/Music", name),
        EAudioType.Voice => GameSounds.Voices.Find(name),
        EAudioType.SoundFx => StaticDataGetter.FindAsset<SoundClip>("Audio/Sound", name),
        EAudioType.Emoji => StaticDataGetter.FindAsset<SoundClip>("Audio/Sound/Emoji", name),
        _ => null,
    };

    /// <summary>One play that was asked for.</summary>
    private sealed record AudioInfo(SoundClip Clip, bool IsLoop, float Delay, string Group);
}
