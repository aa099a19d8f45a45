namespace ZarnGame;

/// <summary>Plays the first hand card that is listed in the beginners' table, at the target given there.</summary>
public class RuleBaseAI_NewbieUseCardActionChecker : PuzzleAI_ActionCheckerBase
{
    public PlayerInputActionBase? GetNewbieAction(PlayerBase player, BattleController controller, AI_RuleBaseActionExcelEntity action)
    {
        var known = AI_NewbieUseCardExcelManager.Instance.GetExcelByNewbieId(action.strParam1);
        return player.cardControl.hands.OrderBy(static card => card.Key)
            .Select(card => known.GetValueOrDefault(card.Value.cardBaseExcel!.id)).OfType<AI_NewbieUseCardExcelEntity>()
            .Select(row => CheckAndGetUseCardPIA(default, row.cardId, row.useCardType, player, controller, row.useCardParam))
            .FirstOrDefault(static use => use != null);
    }
}
