namespace ZarnGame;

using static EPuzzleAIUseCardType;

/// <summary>Turns steps described by table rows into checked card uses.</summary>
/// <param name="moreTargets">Target types allowed besides the usual ones; a step with any other type is never played.</param>
public abstract class PuzzleAI_ActionCheckerBase(params EPuzzleAIUseCardType[] moreTargets)
{
    /// <summary>The targets that every table may name.</summary>
    public static bool IsUsualTarget(EPuzzleAIUseCardType type) => type is RandomSlot or OnSelf or OnEnemy or BesideSelf or BesideEnemy
        or SelfForwardNSlot or EnemyForwardNSlot or SelfFutureStay_AssignSlot or EnemyFutureStay_AssignSlot;

    /// <summary>What a player could play: the found card on top, which is free, and the hand in its order.</summary>
    protected static IEnumerable<AbstractZarnCardBase> CardsOf(PlayerBase player)
    {
        if (player.GetSlotDeckFirstCard() is { } found) yield return found;
        foreach (var (_, card) in player.cardControl.hands.OrderBy(static card => card.Key)) yield return card;
    }

    /// <returns>null if the player doesn't hold the card, can't pay for it, has no target or would achieve nothing.</returns>
    public UseCardPIAction? CheckAndGetUseCardPIA(
        MapSlotCoordinate position, int cardId, EPuzzleAIUseCardType useCardType, PlayerBase player, BattleController controller, string strParam)
    {
        var card = CardsOf(player).FirstOrDefault(card => card.cardBaseExcel?.id == cardId);
        if (card == null || player.currentMana < GetManaCost(card) || !(IsUsualTarget(useCardType) || moreTargets.Contains(useCardType))) return null;
        var input = SlotChecker.GetTargetSlot(useCardType, new(position, controller.dataModel, card, player, strParam));
        // The tables name no face of a die; the lowest that the card offers will do.
        if (input != null && card is DiceChoiceCard) input = card.GetAllPossibleInput(controller.dataModel, input).FirstOrDefault();
        if (input == null) return null;
        var action = new UseCardPIAction(player.playerIndex, input);
        return action.IsOfUse(controller) ? action : null;
    }

    public virtual int GetManaCost(AbstractZarnCardBase card) => card is CharacterActiveSkillCardBase || !card.isFromDeck ? 0 : card.GetCost();
}
