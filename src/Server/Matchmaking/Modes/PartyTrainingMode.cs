namespace ZarnGame.Server;

/// <summary>Two against two, the player with three personalities.</summary>
public sealed class PartyTrainingMode() : FourPlayerMode(EGameMode.MultiPlayerTest)
{
    public override int TeamCount => 2;

    public override bool SearchesPeople => false;

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated) => MakePersonality(seated);
}
