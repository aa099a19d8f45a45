namespace ZarnGame.Client;

/// <summary>A panel that starts battles. If it is current after a battle, "Play again" repeats its start.</summary>
public interface IStartsNextGame
{
    /// <summary>Seconds that the panel is seen before the next search covers it.</summary>
    const float Delay = 0.3f;

    void DirectlyToNextGame();
}
