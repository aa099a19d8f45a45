/*
 * Fills a four-seat battle without looking for people: MatchQueue holds the lone searcher for a
 * second, then MakeOpponent supplies personalities. Admit refuses everyone unless the server runs
 * for developers.
 */
namespace ZarnGame.Server;

/// <summary>For testers: a free-for-all against three personalities.</summary>
public sealed class FreeForAllTestMode() : FourPlayerMode(EGameMode.MultiPlayer_FFA_AI)
{
    public override bool SearchesPeople => false;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender) =>
        Server.Options.ForDevelopers ? base.Admit(request, response, sender) : GameOPResultCode.ThisFunctionIsNotExist;

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated) => MakePersonality(seated);
}
