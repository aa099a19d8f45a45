namespace ZarnGame;

/// <summary>The cards that a decision maker has chosen and not yet played.</summary>
public sealed class CardPlan
{
    /// <summary>The uses in their order; <see cref="StoredCard"/> holds a card for each.</summary>
    public readonly Queue<UsingCardInput> StoredInput = [];
    public readonly Queue<AbstractZarnCardBase> StoredCard = [];

    public void Clear()
    {
        StoredInput.Clear();
        StoredCard.Clear();
    }

    /// <summary>Adopts the choice if it is worth its cards and leaves enough mana.</summary>
    /// <returns>The first card's action, or <c>null</c> if the choice was rejected.</returns>
    public PlayerInputActionBase? Begin(DecisionResult choice, PlayerBase player, BattleController controller, DecisionTaste taste)
    {
        if (!taste.ShouldPlayThisCombo(choice, player.currentMana)) return null;
        // Nobody saves for the time after the last blow. An empty choice has no cost that could be added to.
        if (player.currentMana - (choice.Kills > 0 ? 0 : choice.manaPreserve) < choice.DecisionCost) return null;
        foreach (var input in choice.ListOfActions) StoredInput.Enqueue(input);
        foreach (var card in choice.usedCard) StoredCard.Enqueue(card);
        return TakeNextPossible(player.playerIndex, controller);
    }

    /// <summary>Returns the next planned card use, skipping those that are no longer possible or have lost their target.</summary>
    public PlayerInputActionBase? TakeNextPossible(int playerIndex, BattleController controller)
    {
        while (StoredInput.TryDequeue(out var input))
        {
            var action = MakeAction(playerIndex, StoredCard.Dequeue(), input);
            // A card that was to be found on the way may have turned out to be another one.
            if (action.IsOfUse(controller) && action.GetUse()?.Card.cardBaseExcel!.id == input.cardId) return action;
        }
        return null;
    }

    public static PlayerInputActionBase MakeAction(int playerIndex, AbstractZarnCardBase card, UsingCardInput input) =>
        CharacterActiveSkillCardBase.IsActiveSkillAndUsedFromDeck(card)
            ? new UseActiveSkillPIAction(playerIndex, input)
            : new UseCardPIAction(playerIndex, input);
}
