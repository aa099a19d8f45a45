using Engine;

namespace ZarnGame.Client;

/// <summary>What the tree names in the client: readers, effects, templates, objects and screens.</summary>
internal sealed class TutorialCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates)
    {
        var tree = GameContext.Current.Tables.TutorialData.Value;
        var conditions = (tree.treeRoot?.Nodes ?? []).SelectMany(static node => node.conditions).ToList();
        return
        [
            .. conditions.SelectMany(static condition => new[] { condition.value1_Type, condition.value2_Type }).Distinct()
                .Where(static type => !TutorialVocabulary.Values.ContainsKey(type)).Select(static type => $"No TutorialVocabulary reads {type}"),
            .. conditions.Where(NamesUnknownScreen).Select(static condition => $"The tutorial's tree waits for {condition.value2_Index}, which is no screen"),
            .. tree.Leaves.SelectMany(leaf => FindMistakes(leaf, templates).Select(mistake => $"The tutorial leaf {leaf.prefabName}: {mistake}")),
        ];
    }

    private static bool NamesUnknownScreen(TutorialCondition condition) =>
        condition is { value1_Type: >= ETutorialConditionType.CurrentUI and <= ETutorialConditionType.CurrentBar, value2_Index: not "" }
        && condition.value2_Type == ETutorialConditionType.FixedValue && ElementClasses.Find(condition.value2_Index) is null;

    private static IEnumerable<string> FindMistakes(TutorialDataLeaf data, TemplateLibrary templates)
    {
        if (templates.Get(data.template) is not { } template || template.GetComponent<TutorialTreeLeaf>() is not { } leaf)
        {
            yield return $"{data.template} is no template of a leaf";
            yield break;
        }
        foreach (var action in data.Actions)
        {
            var (type, target) = (action.actionType, leaf.FindObject(action.objParam));
            if (!TutorialVocabulary.Actions.ContainsKey(type)) yield return $"no TutorialVocabulary runs {type}";
            if (type is ETutorialActionType.OpenPanel or ETutorialActionType.OpenPopup && ElementClasses.Find(action.strParam1) is null)
                yield return $"{action.strParam1} is no screen";
            if (type != ETutorialActionType.RunSubFunction && action.objParam == "") continue;
            if (target == null) yield return $"{data.template} has no object \"{action.objParam}\"";
            else if (type == ETutorialActionType.RunSubFunction && target.GetComponent<Tutorial_SubFunctionBase>() == null)
                yield return $"{action.objParam} is no sub-function";
        }
    }
}
