/*
 * Builds the character's stepping performance that the banana and the spring share.
 */
namespace ZarnGame;

internal static class TrapActions
{
    public static PerformanceDA StepOnTrap(this PlayerBase player) =>
        new(player.characterCard.cardId, player.playerIndex, CharacterEvent.StepOnBanana, effectName: null);
}
