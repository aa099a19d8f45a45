using Engine;

namespace ZarnGame.Ui;

/// <summary>Sounds of the interface, of the board and of emojis.</summary>
public partial class AudioManager
{
    public void PlaySound(TriggerEvent trigger, bool loop = false, Action? onFinish = null) => PlaySound(AudioResource.GetSound(trigger), loop, onFinish);

    public void PlaySound(SoundEvent sound, bool loop = false, Action? onFinish = null) => PlaySound(AudioResource.GetSound(sound), loop, onFinish);

    /// <summary>Plays the sound of a character event. Without such a sound the callback isn't called.</summary>
    public void PlaySound(CharacterEvent characterEvent, bool loop = false, Action? onFinish = null)
    {
        if (AudioResource.ReactionOf(RoleId.Any, characterEvent) is { } entry) PlaySound(entry.triggerEvent, loop, onFinish);
    }

    public void PlaySound(SoundClip? clip, bool loop, Action? onFinish = null) => PlaySound(clip, loop, 0, onFinish);

    public void PlaySound(SoundClip? clip, bool loop, float delay, Action? onFinish = null) => PlayAudio(TAG_SOUNDFX, clip, loop, delay, onFinish);

    /// <summary>Plays a file of content/sounds once. A missing one is silent.</summary>
    public void PlaySound(string soundName, Action? onFinish = null) => PlaySound(soundName, false, onFinish);

    public void PlaySound(string soundName, float delay, Action? onFinish = null) => PlayAudio(TAG_SOUNDFX, soundName, false, delay, onFinish);

    public void PlaySound(string soundName, bool loop, Action? onFinish = null) => PlayAudio(TAG_SOUNDFX, soundName, loop, 0, onFinish);

    /// <summary>Ends a sound that repeats.</summary>
    public void StopSound(string soundName)
    {
        if (PlayerOf(TAG_SOUNDFX) is { } player) player.StopLoop(soundName);
    }

    /// <summary>Cuts the same emoji's sound.</summary>
    public void PlayEmojiSound(string name, Action? onFinish = null)
    {
        StopAudio(EAudioType.Emoji, name);
        PlayAudio(EAudioType.Emoji, name, onFinish: onFinish, group: name);
    }
}
