namespace Engine;

/// <summary>
/// Plays one sound at a time. When it ends is counted in real time of the world, with or without a device, so
/// what waits for a sound goes on at the same moment everywhere.
/// </summary>
public sealed class AudioSource : Component
{
    private MixerChannel? channel;
    private SoundClip? clip;
    private float volume = 1, fadeTime;
    private bool loop, mute;

    /// <summary>Another clip stops the one that plays.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value) return;
            Stop();
            clip = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = Math.Clamp(value, 0, 1);
            Adjust();
        }
    }

    /// <summary>Silent, but running on.</summary>
    public bool Mute
    {
        get => mute;
        set
        {
            mute = value;
            Adjust();
        }
    }

    public bool Loop
    {
        get => loop;
        set
        {
            loop = value;
            Adjust();
        }
    }

    /// <summary>Seconds in which the sound comes and goes; also when its object is destroyed.</summary>
    public float FadeTime
    {
        get => fadeTime;
        set
        {
            fadeTime = value;
            Adjust();
        }
    }

    /// <summary>Starts the clip when the object becomes active.</summary>
    public bool PlayOnEnabled { get; set; }

    /// <summary>Destroys the source's object when the clip is over.</summary>
    public bool DestroyAtEnd { get; set; }

    /// <summary>False when paused, stopped or at the end.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Seconds of the clip that have been played.</summary>
    public float Time { get; private set; }

    /// <summary>Plays the clip from its start, or from so many seconds behind it.</summary>
    public void Play(float from = 0)
    {
        Stop();
        if (clip is null || !IsActiveAndEnabled) return;
        IsPlaying = true;
        Time = from;
        JoinMixer();
    }

    public void Stop()
    {
        channel?.Stop();
        channel = null;
        IsPlaying = IsPaused = false;
        Time = 0;
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        IsPaused = true;
        Adjust();
    }

    public void Resume()
    {
        if (!IsPaused) return;
        IsPlaying = true;
        IsPaused = false;
        Adjust();
    }

    protected internal override void OnEnabled()
    {
        if (PlayOnEnabled) Play();
    }

    protected internal override void OnDisabled() => Stop();

    protected internal override void OnFrame()
    {
        if (!IsPlaying) return;
        if (channel is null) JoinMixer();
        Time += Clock.RealFrameTime;
        if (Time < clip!.Length) return;
        if (loop) Time %= Math.Max(clip.Length, 0.001f);
        else
        {
            Stop();
            if (DestroyAtEnd) Destroy(Object);
        }
    }

    /// <summary>The loudspeaker opens after the first picture: what plays by then joins late.</summary>
    private void JoinMixer()
    {
        channel = Object.World.System<SoundSystem>().Mixer?.Play(clip!, Time);
        Adjust();
    }

    private void Adjust()
    {
        if (channel is null) return;
        channel.Volume = volume;
        channel.Loop = loop;
        channel.FadeTime = fadeTime;
        channel.Muted = mute;
        channel.Paused = IsPaused;
    }
}
