namespace ZarnGame.Ui;

/// <summary>Gives a scene a real server. The program implements it, because the client's assembly can't refer to the server's.</summary>
public interface ISceneServer
{
    const string ProgramAssembly = "TolvaneFight";

    /// <summary>Starts a server that lives as long as the current world, and logs its client in to a prepared account.</summary>
    void LogIn(AccountStage stage, DateTime? date);
}
