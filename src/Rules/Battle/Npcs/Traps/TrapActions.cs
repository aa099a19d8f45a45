namespace ZarnGame;

/// <summary>What several traps show.</summary>
static class TrapActions
{
    public static PerformanceDA StepOnTrap(this PlayerBase player) =>
        new(player.characterCard.cardId, player.playerIndex, CharacterEvent.StepOnBanana, effectName: null);

    public static PerformanceDA ShowEffect(this MapGridSlot slot, string effectName) =>
        new(effectName, [slot], useFirstOneAsTrigger: false, waitAnimFinish: true, AddSortingOrder: 0);
}
