namespace ZarnGame;

/// <summary>Plays the first card that is listed in the beginners' table, at the target given there.</summary>
public class RuleBaseAI_NewbieUseCardActionChecker : PuzzleAI_ActionCheckerBase
{
    public PlayerInputActionBase? GetNewbieAction(PlayerBase player, BattleController controller, AI_RuleBaseActionExcelEntity action)
    {
        var known = AI_NewbieUseCardExcelManager.Instance.GetExcelByNewbieId(action.strParam1);
        return CardsOf(player).Select(card => known.GetValueOrDefault(card.cardBaseExcel!.id)).OfType<AI_NewbieUseCardExcelEntity>()
            .Select(row => CheckAndGetUseCardPIA(default, row.cardId, row.useCardType, player, controller, row.useCardParam))
            .FirstOrDefault(static use => use != null);
    }
}
