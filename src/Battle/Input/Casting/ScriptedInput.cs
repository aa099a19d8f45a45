/*
 * Decides whether a card or slot may be used while a script forces certain actions. Both checks
 * read the current list through Forced, cut it with Entries and return true if nothing is forced
 * or an entry fits. Otherwise they show a hint and return false, so they aren't silent queries.
 */
namespace ZarnGame.Battle;

/// <summary>A step of a scripted battle may allow only certain cards and slots. Each check tells the player what is wrong when it refuses.</summary>
internal static class ScriptedInput
{
    private const float HintSeconds = 1;

    /// <summary><c>null</c> when nothing is forced.</summary>
    private static List<ForcePIAction>? Forced =>
        ClientBattleControllerBase.Instance?.Script is { GetIsForceAction: true } script ? script.CurrentForceActionList : null;

    /// <summary>
    /// With the entries UseCard 7, NONE, UseCard 9, card 7 passes and card 9 is refused. A forced
    /// list that is empty or begins with NONE refuses every card.
    /// </summary>
    public static bool AllowsCard(AbstractZarnCardBase? card)
    {
        if (Forced is not { } forced || Entries(forced).Any(entry => Names(entry, card))) return true;
        var manager = OverlapUIManager.Instance;
        // The first entry alone decides on the wording, whichever entry the player failed to meet.
        if (forced is [{ useCustomResultCode: true } first, ..]) manager.ShowForceActionHint(first.wrongMessage, HintSeconds, EForceHintType.HintCard);
        else manager.ShowErrorMessage(GameOPResultCode.BattleTutorial_WrongCard, HintSeconds);
        return false;
    }

    public static bool AllowsSlot(MapSlotBehavior slot)
    {
        if (Forced is not { } forced) return true;
        // An entry names a slot only if neither coordinate is -1: (3, 4) allows that slot, (3, -1)
        // allows none. If no entry names one, every slot is refused.
        var allowed = Entries(forced).Where(static entry => entry is { targetSlotX: not -1, targetSlotY: not -1 })
            .Select(static entry => new MapSlotCoordinate(entry.targetSlotX, entry.targetSlotY)).ToList();
        if (allowed.Contains(new(slot.x, slot.y))) return true;

        if (QuibSlotController.instance is { } marks) marks.SetArrowOnSlot(allowed);
        var manager = OverlapUIManager.Instance;
        if (forced is [{ useCustomResultCode: true } first, ..])
        {
            manager.ShowLifeTimeMessageWithPos(slot.Transform.Position, first.wrongMessage.getDisplayString(), HintSeconds, poseInMousePos: false);
        }
        else manager.ShowErrorMessage(GameOPResultCode.BattleTutorial_WrongTarget, HintSeconds);
        return false;
    }

    /// <summary>An entry of the kind NONE ends the list.</summary>
    private static IEnumerable<ForcePIAction> Entries(List<ForcePIAction> forced) => forced.TakeWhile(static entry => entry.piaType != ETutorialPIAType.NONE);

    /// <summary>
    /// Cards from hand and slot deck are matched by id, but for UseActiveSkill any card of that
    /// type fits. Other kinds fit no card.
    /// </summary>
    private static bool Names(ForcePIAction entry, AbstractZarnCardBase? card) => entry.piaType switch
    {
        ETutorialPIAType.UseCard or ETutorialPIAType.UseSlotDeckCard => entry.cardID == card?.cardBaseExcel?.id,
        ETutorialPIAType.UseActiveSkill => card?.cardBaseExcel?.cardType == ECardType.ActiveSkill,
        _ => false,
    };
}
