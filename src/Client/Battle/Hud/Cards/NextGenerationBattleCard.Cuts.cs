namespace ZarnGame;

// All cards of the hand show together that they are worth playing, when the battle plays that step.
public partial class NextGenerationBattleCard
{
    private const string UsableCut = "CardUsable";

    // A stage lives on one thread, and several may live side by side.
    [ThreadStatic] private static EventCut? usablePlayCut;

    private static EventCut _usablePlayCut
    {
        get
        {
            if (usablePlayCut is null) DummyCut.AddRealCut(UsableCut, usablePlayCut = new EventCut());
            return usablePlayCut;
        }
    }

    private void Register() => _usablePlayCut.PlayEvent += WaitUsableSetted;

    private void Unregister() => _usablePlayCut.PlayEvent -= WaitUsableSetted;
}
