using Engine;

namespace ZarnGame.Ui;

/// <summary>What is heard and seen at an event.</summary>
[TemplateRecord]
public class SoundAudioData
{
    public string EventName { get; set; } = "";

    public string Name => EventName;

    /// <summary>The effect that the stage shows; empty for none.</summary>
    public string EffectName { get; set; } = "";

    public SoundClip? Audio { get; set; }
}
