/*
 * Looks up what the tutorial's tree refers to and returns one text for each reference that leads
 * nowhere. The public FindMistakes first checks the values that conditions read, then the fixed
 * names they compare with, and last hands each leaf to the private overload, which checks the
 * leaf's template and actions. The switches below decide which table a name belongs to; a type
 * they don't list passes unchecked.
 */
using Engine;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>What the tree names in the client and its tables: readers, effects, templates, objects, screens, lines, shops, features and cards.</summary>
internal sealed class TutorialCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates)
    {
        var tree = GameContext.Current.Tables.TutorialData.Value;
        var conditions = (tree.treeRoot?.Nodes ?? []).SelectMany(static node => node.conditions).ToList();
        // Both sides of a comparison read values, so each condition gives two pairs. Distinct
        // keeps a pair that many conditions share from being reported more than once.
        var values = conditions.SelectMany(static condition => new[]
        {
            (Type: condition.value1_Type, Index: condition.value1_Index), (Type: condition.value2_Type, Index: condition.value2_Index),
        }).Distinct().ToList();
        return
        [
            .. values.Select(static value => value.Type).Distinct().Where(static type => !TutorialVocabulary.Values.ContainsKey(type))
                .Select(static type => $"No TutorialVocabulary reads {type}"),
            .. values.Where(static value => value.Index != "" && NamesUnknownRow(value.Type, value.Index))
                .Select(static value => $"The tutorial's tree reads {value.Type}[{value.Index}], which no table has"),
            .. conditions.Where(ExpectsUnknownName).Select(
                static condition => $"The tutorial's tree compares {condition.value1_Type} with {condition.value2_Index}, which doesn't exist"),
            .. tree.Leaves.SelectMany(leaf => FindMistakes(leaf, templates).Select(mistake => $"The tutorial leaf {leaf.prefabName}: {mistake}")),
        ];
    }

    /// <summary>
    /// Looks only at a fixed, non-empty text on the second side, and chooses the table by what the
    /// first side reads. The range from CurrentUI to CurrentBar follows the enum's numeric order,
    /// so a member put between them is checked as a screen too.
    /// </summary>
    private static bool ExpectsUnknownName(TutorialCondition condition) =>
        condition is { value2_Type: FixedValue, value2_Index: not "" and var name } && condition.value1_Type switch
        {
            >= CurrentUI and <= CurrentBar => ElementClasses.Find(name) is null,
            Battle_CampaignID => CampaignExcelManager.Instance.GetDataByID(name) is null,
            ShopPanelPageType => ShopMainGroupExcelManager.Instance.GetDataByID(name) is null,
            _ => false,
        };

    /// <summary>
    /// Card types need an index that is an integer before the table is asked; any other text counts
    /// as unknown.
    /// </summary>
    private static bool NamesUnknownRow(ETutorialConditionType type, string index) => type switch
    {
        BoughtPackageCount or CanPayFor or HasShopId => ShopMainExcelManager.Instance.GetDataByID(index) is null,
        DisplayGuideTutorial or DisplayTutorial or LevelConstraintMin or LevelConstraintMax or HighestELOConstraint
            or TotalGamePlayRequire or TotalGameWinRequire => SystemConstraintExcelManager.Instance.GetDataByID(index) is null,
        Battle_CanStrike or Battle_HasCardInHand or Battle_Prompt =>
            TutorialActions.Integer(index) is not { } card || BaseCardExcelManager.Instance.GetDataByID(card) is null,
        _ => false,
    };

    /// <summary>
    /// Where the line's id stands depends on the sub-function: in the action's parameters or in a
    /// field of the template's component. A guide or a tip may go without a line, but an empty id
    /// for a talk area is still looked up.
    /// </summary>
    private static bool HasItsLine(Tutorial_SubFunctionBase? function, TutorialActionData action) => function switch
    {
        Tutorial_Guide => action.strParam2 == "" || IsLine(action.strParam2),
        Tutorial_TalkArea => IsLine(action.strParam1),
        Tutorial_WaitAndTips tip => tip.tutorialId == "" || IsLine(tip.tutorialId),
        Tutorial_LargeTalkArea => IsConversation(action.strParam1),
        Tutorial_Question question => IsConversation(question.largeTutorialId),
        _ => true,
    };

    private static bool IsLine(string id) => TutorialExcelManager.Instance.GetDataByID(id) is not null;

    /// <summary>
    /// An id without rows gives an empty list here, so the count decides.
    /// </summary>
    private static bool IsConversation(string id) => LargeTutorialExcelManager.Instance.GetListOfSingleID(id).Count > 0;

    private static IEnumerable<string> FindMistakes(TutorialDataLeaf data, TemplateLibrary templates)
    {
        if (templates.Get(data.template) is not { } template || template.GetComponent<TutorialTreeLeaf>() is not { } leaf)
        {
            // The action checks search for objects inside the leaf, so nothing more can be checked
            // without it.
            yield return $"{data.template} is no template of a leaf";
            yield break;
        }
        foreach (var action in data.Actions)
        {
            var (type, target) = (action.actionType, leaf.FindObject(action.objParam));
            if (!TutorialVocabulary.Actions.ContainsKey(type)) yield return $"no TutorialVocabulary runs {type}";
            // The "or" belongs to the type pattern, so the screen is looked up for both action
            // types.
            if (type is ETutorialActionType.OpenPanel or ETutorialActionType.OpenPopup && ElementClasses.Find(action.strParam1) is null)
                yield return $"{action.strParam1} is no screen";
            if (type == ETutorialActionType.PopupBasePromotePopup && ShopMainExcelManager.Instance.GetDataByID(action.strParam1) is null)
                yield return $"{action.strParam1} is no shop";
            // Other actions may name no object. RunSubFunction can't do without one, so it goes on
            // to the lookup even with an empty name.
            if (type != ETutorialActionType.RunSubFunction && action.objParam == "") continue;
            // Each test relies on the one before it, so an action gets at most one of these three
            // messages.
            if (target == null) yield return $"{data.template} has no object \"{action.objParam}\"";
            else if (type == ETutorialActionType.RunSubFunction && target.GetComponent<Tutorial_SubFunctionBase>() == null)
                yield return $"{action.objParam} is no sub-function";
            else if (type == ETutorialActionType.RunSubFunction && !HasItsLine(target.GetComponent<Tutorial_SubFunctionBase>(), action))
                yield return $"no table has the line that @{action.objParam} {action.strParam1} {action.strParam2} says";
        }
    }
}
