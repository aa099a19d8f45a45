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

    protected override Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass) =>
        ownPlayer.currentMana <= PlentyOfMana || battleInputClass.controller.dataModel.CardsPlayedThisTurn >= MostCards
            ? Task.FromResult<PlayerInputActionBase?>(null)
            : PlayForTheNextCard(ownPlayer, battleInputClass, manaToKeep: 0, playsAttacks: !battleInputClass.controller.dataModel.HasPlayedCardThisTurn);
}
