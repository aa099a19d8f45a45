namespace ZarnGame;

internal static class PlayerShowExtension
{
    /// <summary>The character's voice and gesture, with an effect if one is named.</summary>
    public static PerformanceDA Perform(this PlayerBase player, CharacterEvent characterEvent, string? effectName = null) =>
        new(player.activeSkillCard.cardBaseExcel?.id ?? 0, player.playerIndex, characterEvent, effectName);
}
