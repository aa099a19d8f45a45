namespace ZarnGame;

/// <summary>Script rows that play a named combo, one step with each decision.</summary>
public class PuzzAI_ComboActionChecker : PuzzleAI_ActionCheckerBase
{
    /// <summary>A step that can't be played now is left for the next decision. The last step ends the combo, whatever was left out.</summary>
    /// <param name="usedCombo">The steps played so far, by script row.</param>
    public PlayerInputActionBase? GetComboInput(
        PlayerBase player, BattleController controller, AI_PuzzleActionExcelEntity row, HashSet<int> usedAction, Dictionary<int, List<string>> usedCombo)
    {
        if (row.actionType != EPuzzleActionType.Combo || usedAction.Contains(row.index)) return null;
        if (!usedCombo.TryGetValue(row.index, out var played)) usedCombo.Add(row.index, played = []);
        foreach (var step in AI_PuzzleComboExcelManager.Instance.GetComboList(row.stringParam))
        {
            if (played.Contains(step.ID)) continue;
            var action = CheckAndGetUseCardPIA(default, step.cardId, step.useCardType, player, controller, step.useCardParam);
            if (action == null) continue;
            played.Add(step.ID);
            if (AI_PuzzleComboExcelManager.Instance.IsComboEnd(step)) usedAction.Add(row.index);
            return action;
        }
        return null;
    }
}
