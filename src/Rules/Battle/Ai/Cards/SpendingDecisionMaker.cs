namespace ZarnGame;

/// <summary>
/// Chooses like the usual opponent, but doesn't sit on its mana with a hand that doesn't suit it: in a turn without a card it plays the cheapest that does
/// no harm, for the one that is drawn in its place.
/// </summary>
public abstract class SpendingDecisionMaker : AIDecisionMakerBaseV2
{
    /// <summary>With more mana than this, any card is worth playing.</summary>
    private const int PlentyOfMana = 60;

    protected override Task<PlayerInputActionBase?> ActWithoutGain(PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass) =>
        ownPlayer.currentMana <= PlentyOfMana || battleInputClass.controller.dataModel.HasPlayedCardThisTurn
            ? Task.FromResult<PlayerInputActionBase?>(null)
            : PlayForTheNextCard(ownPlayer, battleInputClass, manaToKeep: 0, playsAttacks: true);
}
