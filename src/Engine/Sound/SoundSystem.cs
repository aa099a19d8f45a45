namespace Engine;

/// <summary>Routes the world's sounds to the mixer. Without a mixer they are silent but keep their length.</summary>
public sealed class SoundSystem : FrameSystem
{
    public Mixer? Mixer { get; set; }
}
