namespace ZarnGame.Server;

/// <summary>An unrated duel against a personality.</summary>
public sealed class PracticeMode() : BattleMode(EGameMode.PvAI)
{
    public override bool SearchesPeople => false;

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated) => MakePersonality(seated);
}
