using Engine;

namespace ZarnGame.Battle;

// All cards of the hand show together that they are worth playing, when the battle plays that step.
public partial class NextGenerationBattleCard
{
    private const string UsableCut = "CardUsable";

    private static readonly WorldLocal<EventCut?> usablePlayCut = new();

    private static EventCut _usablePlayCut
    {
        get
        {
            if (usablePlayCut.Value is null) DummyCut.AddRealCut(UsableCut, usablePlayCut.Value = new EventCut());
            return usablePlayCut.Value;
        }
    }

    private void Register() => _usablePlayCut.PlayEvent += WaitUsableSetted;

    private void Unregister() => _usablePlayCut.PlayEvent -= WaitUsableSetted;
}
