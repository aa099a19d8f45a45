using Engine;

namespace ZarnGame.Ui;

/// <summary>Finds sounds, voices and effects by the event that they belong to.</summary>
public static class AudioResource
{
    public const string PATH_GAME_SOUND = "Audio/Data/Sound/SoundAudioData";
    public const string PATH_ROLE_VOICE_PARAM = "Audio/Data/Voice";
    public const string PATH_ROLE_VOICE = "{0}/{1}";
    public const string PREFIX_FOR_UI_EVENT = "UI_";
    public const string PREFIX_FOR_EFFECT = "Effect_";
    public const string ROLE_BOSS = "Boss";

    // Templates belong to a world, and so to a thread.
    private static readonly WorldLocal<SoundAudioParam?> m_soundParam = new();

    public static SoundAudioParam SoundParam
    {
        get
        {
            if (m_soundParam.Value == null) m_soundParam.Value = StaticDataGetter.LoadAsset<SceneObject>("", PATH_GAME_SOUND).GetComponent<SoundAudioParam>()!;
            return m_soundParam.Value;
        }
    }

    /// <summary>A party hero has the role of the hero that it copies.</summary>
    public static RoleId RoleOf(int characterId) => (RoleId)(BaseCardExcelManager.Instance.GetDataByID(characterId)?.OriginalId ?? characterId);

    /// <summary>The character's voices and faces by event; <c>null</c> if it has none.</summary>
    public static RoleAudioFaceParam? RoleAudioParam(RoleId role)
    {
        foreach (var known in StaticDataGetter.LoadAsset<SceneObject>("", PATH_ROLE_VOICE_PARAM).Transform.Children)
        {
            if (known.GetComponent<RoleAudioFaceParam>() is { } reactions && reactions.RoleId == role) return reactions;
        }
        return null;
    }

    /// <summary>How the character takes that event.</summary>
    public static AudioFaceData? ReactionOf(RoleId role, CharacterEvent characterEvent) => RoleAudioParam(role) is { } all ? all.Find(characterEvent) : null;

    /// <summary>The name of a voice's clip: what is said, in the folder of who says it.</summary>
    public static string GetRoleVoice(RoleId role, string line) => string.Format(PATH_ROLE_VOICE, GetRoleAudioName(SpeakerOf(role)), line);

    /// <summary>A boss speaks like the character that it is named after.</summary>
    public static string GetRoleAudioName(RoleId role) =>
        $"{role}" is var name && name.StartsWith(ROLE_BOSS, StringComparison.Ordinal) ? name[ROLE_BOSS.Length..] : name;

    public static SoundClip? GetSound(TriggerEvent trigger) => EntryOf(trigger)?.Audio;

    public static SoundClip? GetSound(SoundEvent sound) => SoundParam.Datas.GetValueOrDefault($"{PREFIX_FOR_UI_EVENT}{sound}")?.Audio;

    /// <summary>The sound of an effect that is shown by its name, without an event. Most have none.</summary>
    public static SoundClip? GetSoundOfEffect(string effectName) => SoundParam.Datas.GetValueOrDefault($"{PREFIX_FOR_EFFECT}{effectName}")?.Audio;

    public static string? GetEffectName(TriggerEvent trigger) => EntryOf(trigger)?.EffectName;

    /// <summary>What happens on the board at a character's event.</summary>
    public static TriggerEvent GetTriggerEvent(CharacterEvent characterEvent) => ReactionOf(RoleId.Any, characterEvent)?.triggerEvent ?? TriggerEvent.NONE;

    private static SoundAudioData? EntryOf(TriggerEvent trigger) => trigger == TriggerEvent.NONE ? null : SoundParam.Datas.GetValueOrDefault($"{trigger}");

    /// <summary>Most skins speak as their character does.</summary>
    private static RoleId SpeakerOf(RoleId role) => role switch
    {
        RoleId.LadyVostra_Pirate => RoleId.LadyVostra,
        RoleId.Dicewright_SuperDetector => RoleId.Dicewright,
        RoleId.Corvin_SpaceWarrior => RoleId.Corvin,
        RoleId.OldFarrow_BattleFarmer => RoleId.OldFarrow,
        RoleId.Sorrel_Wizzard => RoleId.Sorrel,
        RoleId.Vyx_SnowGirl => RoleId.Vyx,
        RoleId.Tomaki_TechNinja => RoleId.Tomaki,
        RoleId.Harrowdel_Suit or RoleId.Harrowdel_Gravos => RoleId.Harrowdel,
        RoleId.Korrinel_KungFu => RoleId.Korrinel,
        RoleId.Pipkin_Mafia => RoleId.Pipkin,
        _ => role,
    };
}
