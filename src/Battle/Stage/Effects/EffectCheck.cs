/*
 * Gathers effect names from call arguments in code, the wonder skins, the sound events and the
 * walking animations, pairs each with whoever asks for it, and reports those the template library
 * lacks.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Effects that code or tables ask for by name and that have no template. The battle would go on without them.</summary>
internal sealed class EffectCheck : IClientCheck
{
    /// <summary>
    /// Code is searched by these parameter names, so an effect name passed to a parameter called
    /// otherwise isn't looked for.
    /// </summary>
    private static readonly IReadOnlyList<string> Parameters = ["effectName", "animationName", "prefabName"];

    public IEnumerable<string> FindMistakes(TemplateLibrary templates)
    {
        SourceIndex[] sources = [new(typeof(PerformanceDA).Assembly), .. SourceIndex.OfScreens];
        var called = sources.SelectMany(source => Parameters.SelectMany(source.ArgumentsOf)).Select(call => (Name: call.Value, By: call.Caller));
        var wonders = WonderSkinPrefabExcelManager.Instance.GetList().SelectMany(
            skin => new[] { skin.performanceName1, skin.performanceName2 }.Select(name => (Name: name, By: $"the wonder {skin.prefabName}")));
        var events = AudioResource.SoundParam.Datas.Select(entry => (Name: entry.Value.EffectName, By: $"the event {entry.Key}"));
        var rides = DisplayerHandler.WalkingAnimations.Select(name => (Name: name, By: "a card or skill"));
        // Names aren't made distinct: two skins that share a missing effect give two messages, one
        // for each.
        return called.Concat(wonders).Concat(events).Concat(rides).Where(call => call.Name != "" && !templates.Has(call.Name))
            .Select(call => $"There is no effect {call.Name}, which {call.By} shows");
    }
}
