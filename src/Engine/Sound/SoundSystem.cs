namespace Engine;

/// <summary>Where the world's sounds go. Without a mixer they are silent, but last as long.</summary>
public sealed class SoundSystem : FrameSystem
{
    public Mixer? Mixer { get; set; }
}
