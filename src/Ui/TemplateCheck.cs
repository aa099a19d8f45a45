using Engine;

namespace ZarnGame.Ui;

/// <summary>Faults in templates, screens without a template, and triggers that no animator has.</summary>
internal sealed class TemplateCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates) =>
    [
        .. templates.Check().Select(fault => $"{fault}"),
        .. ElementClasses.Names.Where(name => !templates.Has(name)).Select(name => $"There is no template {name}, which the screen of this name needs"),
        .. FindMissingTriggers(templates),
    ];

    /// <summary>Without the trigger, code that waits for the animation would go on at once.</summary>
    private static IEnumerable<string> FindMissingTriggers(TemplateLibrary templates)
    {
        var known = templates.Names.Select(templates.GetAnimator).OfType<AnimatorDefinition>().SelectMany(animator => animator.Parameters)
            .Select(parameter => parameter.Name).ToHashSet();
        return SourceIndex.OfScreens.SelectMany(static source => source.ArgumentsOf("trigger")).DistinctBy(static call => call.Value)
            .Where(call => !known.Contains(call.Value))
            .Select(call => $"No animator has the trigger {call.Value}, which {call.Caller} sets");
    }
}
