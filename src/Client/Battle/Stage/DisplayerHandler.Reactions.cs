namespace ZarnGame;

/// <summary>How characters take what happens: voice, sound, movement, words and an effect.</summary>
public partial class DisplayerHandler
{
    public void PerformanceAll(int characterID, BattleCharacter battleCharacter, CharacterEvent trigger, string? effectName = null) =>
        PerformanceAll(characterID, battleCharacter, $"{trigger}", effectName);

    public void PerformanceAll(int characterID, BattleCharacter battleCharacter, string? trigger, string? effectName = null) { }

    public void PerformanceUltimate(int characterID, BattleCharacter battleCharacter, string? trigger, string? effectName = null) { }

    /// <summary>One side cheers, the others are sad.</summary>
    public void SetWinner(ClientBattleControllerBase controller, int winnerRace) { }
}
