/*
 * Examines a tutorial tree after reading and yields a fault for a leaf that repeats a name, can't
 * end, restarts at once or pauses something for good. Run goes through the leaves in their sorted
 * order, then hands each child of the root to FindUnmatched, which pairs actions inside that group
 * only. Nothing in the tree is changed.
 */
using System.Globalization;
using static ZarnGame.ETutorialActionType;

namespace ZarnGame.Content;

/// <summary>Finds leaves that would leave the game stuck.</summary>
internal static class TreeCheck
{
    /// <summary>
    /// The key pauses something and the value releases it. SetTimeScale is not here because it is
    /// its own counterpart, told apart by its parameter.
    /// </summary>
    private static readonly Dictionary<ETutorialActionType, ETutorialActionType> Counterparts = new()
    {
        [FreezeMapObject] = DisFreezeMapObject,
        [SuspendDAHandler] = ResumeDAHandler,
        [SuspendWonderPopup] = RebirthWonderPopup,
        [SetBattleUIGrey] = ResumeBattleUIGrey,
    };

    public static IEnumerable<ContentFault> Run(TreeEntry root)
    {
        var names = new HashSet<string>();
        foreach (var entry in root.Leaves)
        {
            var leaf = (TutorialDataLeaf)entry.Node;
            if (!names.Add(entry.Name)) yield return entry.Fault("is the name of another leaf");
            // AlwaysSuccess makes conditions meaningless, and a condition with constants on both
            // sides never changes its result, so neither can end a leaf.
            var hasConditions = leaf.testMode != EConditionTestRule.AlwaysSuccess && leaf.conditions.Exists(CanChange);
            var endsItself = leaf.startActions.SelectMany(static action => action.WithTriggers)
                .Any(static action => action.actionType is FinishCurrentLeaf or RebirthWonderPopup);
            // A leaf with FinishCurrentLeaf among its start actions but no changing condition
            // passes only with OnlyPlayOnce.
            if (!hasConditions && !endsItself) yield return entry.Fault("can't end: it needs a condition of its own, or FinishCurrentLeaf");
            else if (!hasConditions && !leaf.OnlyPlayOnce) yield return entry.Fault("starts again as soon as it ends: it needs a condition, or once");
        }
        foreach (var fault in root.Children.SelectMany(FindUnmatched)) yield return fault;
    }

    /// <summary>Within a top-level group, whatever pauses the game must be followed by the action that lets it go on.</summary>
    private static IEnumerable<ContentFault> FindUnmatched(TreeEntry group)
    {
        // Keyed by the release that is still owed, with the latest leaf that owes it. SetTimeScale
        // 0 in one leaf adds an entry, and SetTimeScale 1 in a later leaf reaches the last branch
        // and removes it. Whatever remains becomes a fault.
        var awaited = new Dictionary<ETutorialActionType, TreeEntry>();
        foreach (var entry in group.Leaves)
        {
            foreach (var action in ((TutorialDataLeaf)entry.Node).Actions)
            {
                if (Counterparts.TryGetValue(action.actionType, out var counterpart)) awaited[counterpart] = entry;
                else if (action.actionType == SetTimeScale && IsAbnormalSpeed(action.strParam1)) awaited[SetTimeScale] = entry;
                else awaited.Remove(action.actionType);
            }
        }
        return awaited.Select(static pair => pair.Value.Fault($"needs {pair.Key}{(pair.Key == SetTimeScale ? " 1" : "")} in itself or a later leaf"));
    }

    private static bool IsAbnormalSpeed(string scale) => float.TryParse(scale, CultureInfo.InvariantCulture, out float speed) && speed != 1;

    private static bool CanChange(TutorialCondition condition) => !IsConstant(condition.value1_Type) || !IsConstant(condition.value2_Type);

    private static bool IsConstant(ETutorialConditionType type) =>
        type is ETutorialConditionType.TrueValue or ETutorialConditionType.FalseValue or ETutorialConditionType.FixedValue;
}
