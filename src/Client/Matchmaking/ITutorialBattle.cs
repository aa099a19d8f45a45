namespace ZarnGame;

/// <summary>The scripted local battle that some lessons put before the first ranked one. The implementation is found by type.</summary>
public interface ITutorialBattle
{
    void StartTutorialFakeBattle(int deckKey);

    /// <returns>False if the game has no such battle.</returns>
    static bool TryStart(int deckKey)
    {
        var battle = typeof(ITutorialBattle).Assembly.Instances<ITutorialBattle>().FirstOrDefault();
        battle?.StartTutorialFakeBattle(deckKey);
        return battle is not null;
    }
}
