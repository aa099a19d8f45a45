namespace Engine;

/// <summary>Where the world's sounds go. Without a device they are silent, but last as long.</summary>
public sealed class SoundSystem : FrameSystem
{
    internal Mixer? Mixer { get; set; }

    internal MixerChannel? Play(SoundClip clip, float from)
    {
        if (Mixer is null) return null;
        var channel = new MixerChannel(clip, from);
        Mixer.Add(channel);
        return channel;
    }
}
