/*
 * Holds the versions and the language that the start-up steps share; RunAllInitFunctions resets
 * only the server version, so the client's values outlast a new start until its steps load them
 * again.
 */
namespace ZarnGame.Client;

public sealed class ZarnGameInitData
{
    public APKVersion clientVersion = new(0);

    /// <summary>The lowest client version that the server accepts.</summary>
    public APKVersion serverVersion = new(0);

    public string currentPlayerLanguage = "en";

    public void RefreshServerData() => serverVersion = new(0);

    public void RefreshClientData()
    {
        currentPlayerLanguage = "en";
        clientVersion = new(0);
    }

    public void RefreshAllData()
    {
        RefreshServerData();
        RefreshClientData();
    }
}
