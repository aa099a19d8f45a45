namespace ZarnGame;

/// <summary>
/// Chooses like the usual opponent, but doesn't sit on its mana with a hand that doesn't suit it: it plays the cheapest cards that do no harm, for those that
/// are drawn in their place.
/// </summary>
public abstract class SpendingDecisionMaker : AIDecisionMakerBaseV2
{
    /// <summary>With more mana than this, any card is worth playing.</summary>
    private const int PlentyOfMana = 60;
    private const int MostCards = 3;
    /// <summary>With what a turn brings, this pays for any usual card in the next one.</summary>
    private const int ManaForTheNextTurn = 11;

    protected override Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass)
    {
        var model = battleInputClass.controller.dataModel;
        if (ownPlayer.currentMana > PlentyOfMana && model.CardsPlayedThisTurn < MostCards)
            return PlayForTheNextCard(ownPlayer, battleInputClass, manaToKeep: 0);
        // Traps and the like may still be of use later, and a turn without any card looks like sleep.
        return model.HasPlayedCardThisTurn
            ? Task.FromResult<PlayerInputActionBase?>(null)
            : PlayForTheNextCard(ownPlayer, battleInputClass, ManaForTheNextTurn);
    }
}
