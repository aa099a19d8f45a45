namespace ZarnGame.Ui;

/// <summary>What characters say.</summary>
public partial class AudioManager
{
    /// <summary>Cuts the voice that speaks in this group.</summary>
    public void PlayVoice(string name, string group)
    {
        StopAudio(TAG_VOICE, group);
        PlayAudio(TAG_VOICE, name, group: group);
    }

    /// <param name="cut">Stops the voice that is playing.</param>
    public void PlayVoice(string name, bool loop, float delay, bool cut, Action? onFinish = null)
    {
        if (cut) StopAudio(TAG_VOICE);
        PlayAudio(TAG_VOICE, name, loop, delay, onFinish);
    }

    /// <summary>Plays a character's voice for an event. Without such a voice the callback isn't called.</summary>
    public void PlayVoice(RoleId role, CharacterEvent characterEvent, bool loop = false, float delay = 0, bool cut = false, Action? onFinish = null)
    {
        if (AudioResource.ReactionOf(role, characterEvent) is { } line) PlayVoice(AudioResource.GetRoleVoice(role, line.AudioName), loop, delay, cut, onFinish);
    }

    public void PlayVoice(int roleId, CharacterEvent characterEvent, bool loop = false, float delay = 0, bool cut = false, Action? onFinish = null) =>
        PlayVoice(AudioResource.RoleOf(roleId), characterEvent, loop, delay, cut, onFinish);

    /// <summary>Plays a character's voice by event name; the tables decide who speaks at which event.</summary>
    public void PlayVoice(int characterId, string? eventName, bool loop, float delay, bool cut, Action? onFinish = null)
    {
        if (!Enum.TryParse<CharacterEvent>(eventName, out var characterEvent)) return;
        if (!CharacterDialogVoiceExcelManager.Instance.GetEnableVoiceByIDAndType((int)AudioResource.RoleOf(characterId), characterEvent)) return;
        PlayVoice(characterId, characterEvent, loop, delay, cut, onFinish);
    }
}
