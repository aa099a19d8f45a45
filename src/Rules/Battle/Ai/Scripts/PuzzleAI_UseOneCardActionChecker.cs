/*
 * Turns a UseOneCard script row into a checked card use, at most once per row. The set of finished
 * rows belongs to the caller, who shares it between decisions.
 */
namespace ZarnGame;

using static EPuzzleAIUseCardType;

/// <summary>Script rows that play a single card.</summary>
public class PuzzleAI_UseOneCardActionChecker()
    : PuzzleAI_ActionCheckerBase(OnlyOnChoosingSlot, OnSlotOrOnRandomSlot, OnSlotOrOnItsNeighbor, BesideEnemyNextStep)
{
    /// <param name="usedAction">Gets the row when it is played.</param>
    public PlayerInputActionBase? GetPuzzleInput(
        PlayerBase player, BattleController controller, AI_PuzzleActionExcelEntity row, HashSet<int> usedAction)
    {
        if (row.actionType != EPuzzleActionType.UseOneCard || usedAction.Contains(row.index)) return null;
        var action = CheckAndGetUseCardPIA(new(row.slotX, row.slotY), row.intParam, row.useCardType, player, controller, row.useCardParam);
        // A row that can't be played now stays unmarked and is tried again when the caller next
        // asks.
        if (action != null) usedAction.Add(row.index);
        return action;
    }
}
