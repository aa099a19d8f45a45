namespace ZarnGame;

/// <summary>Turns steps that tables describe into card uses that have passed their check.</summary>
/// <param name="useCardTypes">The targets that such tables may name; a step with another one is never played.</param>
public abstract class PuzzleAI_ActionCheckerBase(params EPuzzleAIUseCardType[] useCardTypes)
{
    /// <returns>None when the player doesn't hold the card, can't pay for it or finds no target.</returns>
    public UseCardPIAction? CheckAndGetUseCardPIA(
        MapSlotCoordinate position, int cardId, EPuzzleAIUseCardType useCardType, PlayerBase player, BattleController controller, string strParam)
    {
        var card = player.cardControl.hands.Values.FirstOrDefault(card => card.cardBaseExcel?.id == cardId);
        if (card == null || player.currentMana < GetManaCost(card) || !useCardTypes.Contains(useCardType)) return null;
        var input = SlotChecker.GetTargetSlot(useCardType, new(position, controller.dataModel, card, player, strParam));
        if (input == null) return null;
        var action = new UseCardPIAction(player.playerIndex, input);
        return action.CheckAction(controller).IsGeneralSuccsess() ? action : null;
    }

    public virtual int GetManaCost(AbstractZarnCardBase card) => card is CharacterActiveSkillCardBase || !card.isFromDeck ? 0 : card.GetCost();
}
