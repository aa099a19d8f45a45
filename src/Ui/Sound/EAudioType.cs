namespace ZarnGame.Ui;

/// <summary>The channel of a sound: each has its own volume and mute switch.</summary>
public enum EAudioType
{
    None = 0,
    Music = 1,
    Voice = 2,
    SoundFx = 3,
    Emoji = 4,
}
