namespace ZarnGame;

using static EPuzzleAIUseCardType;

/// <summary>Plays a rule's cards one after the other.</summary>
public class RuleBaseAI_ComboActionChecker() : PuzzleAI_ActionCheckerBase(SelfRearNSlot, EnemyRearNSlot)
{
    /// <param name="storedAction">Receives the further steps, up to the first that can't be played now.</param>
    /// <returns>The first step, or <c>null</c>.</returns>
    public PlayerInputActionBase? GetComboAction(
        PlayerBase player, BattleController controller, AI_RuleBaseActionExcelEntity action, Queue<PlayerInputActionBase> storedAction)
    {
        var steps = AI_RuleBaseComboExcelManager.Instance.GetComboList(action.strParam1)
            .Select(row => CheckAndGetUseCardPIA(default, row.cardId, row.useCardType, player, controller, row.useCardParam))
            .TakeWhile(static step => step != null).ToList();
        foreach (var step in steps.Skip(1)) storedAction.Enqueue(step!);
        return steps.FirstOrDefault();
    }
}
