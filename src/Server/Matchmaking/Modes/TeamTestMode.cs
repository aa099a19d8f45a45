namespace ZarnGame.Server;

/// <summary>For testers: two against two with whoever is searching.</summary>
public sealed class TeamTestMode() : FourPlayerMode(EGameMode.MultiPlayerConnectTest)
{
    public override int TeamCount => 2;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender) =>
        Server.Options.ForDevelopers ? base.Admit(request, response, sender) : GameOPResultCode.ThisFunctionIsNotExist;
}
