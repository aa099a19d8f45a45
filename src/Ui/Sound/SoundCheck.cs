/*
 * Compares the names of events, the sounds in the library and the sounds that are asked for.
 * FindPlayed collects the last kind from settings, tables and the screens' code, each with a
 * description of who asks; FindMistakes turns the differences into messages.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Events without a sound, sounds that nothing plays, and sounds that are played but don't exist.</summary>
internal sealed class SoundCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates)
    {
        var events = AudioResource.SoundParam.Datas;
        // An entry without Audio counts as silent, just like a missing entry. The names of
        // SoundEvent are looked up with the prefix, those of TriggerEvent as they are.
        var silent = Enum.GetNames<TriggerEvent>().Where(static name => name != nameof(TriggerEvent.NONE))
            .Concat(Enum.GetNames<SoundEvent>().Select(static name => AudioResource.PREFIX_FOR_UI_EVENT + name))
            .Where(name => events.GetValueOrDefault(name)?.Audio is null);

        // Grouped by sound, so that a missing sound gives one message however many callers it has;
        // the first of them is named.
        var played = FindPlayed().ToLookup(static call => call.Sound, static call => call.By);
        var known = GameSounds.Library.Names;
        var used = events.Values.Select(static entry => entry.Audio?.Name).Concat(played.Select(static call => call.Key));
        return
        [
            .. silent.Select(static name => $"The event {name} has no sound in SoundAudioData.xml"),
            .. known.Except(used).Select(static name => $"Nothing plays the sound {name}"),
            .. played.Where(call => !known.Contains(call.Key)).Select(static call => $"There is no sound {call.Key}, which {call.First()} plays"),
        ];
    }

    private static IEnumerable<(string Sound, string By)> FindPlayed()
    {
        var settings = GameDefinitions.Instance;
        // Found by reflection: a new public string field that starts with MUSIC_ is checked
        // without a change here.
        var music = typeof(GameDefinitions).GetFields()
            .Where(static field => field.Name.StartsWith("MUSIC_", StringComparison.Ordinal) && field.FieldType == typeof(string))
            .Select(field => (Sound: (string)field.GetValue(settings)!, By: $"the setting {field.Name}"));
        var wonders = WonderSkinPrefabExcelManager.Instance.GetList().Select(static skin => (Sound: skin.soundName, By: $"the wonder {skin.prefabName}"));
        var arenas = ArenaSettingExcelManager.Instance.GetList().Select(static arena => (Sound: arena.audioName, By: $"the arena {arena.ID}"));
        var fights = CustomFightExcelManager.Instance.GetList().Select(static fight => (Sound: fight.audioName, By: $"the battle {fight.ID}"));
        var code = SourceIndex.OfScreens.SelectMany(static source => source.ArgumentsOf("soundName"))
            .Select(static call => (Sound: call.Value, By: call.Caller));
        // An empty name and MUSIC_EMPTY_STRING ask for no sound, so they mustn't be reported as
        // missing.
        return music.Concat(wonders).Concat(arenas).Concat(fights).Concat(code)
            .Where(call => !string.IsNullOrEmpty(call.Sound) && call.Sound != settings.MUSIC_EMPTY_STRING);
    }
}
