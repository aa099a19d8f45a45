namespace ZarnGame.Client;

public enum RelayClientState : byte
{
    NotConnected = 0,
    TryToConnect = 5,
    Connecting = 10,
    /// <summary>Encrypted and ready for a login.</summary>
    Connected = 20,
    VersionChecking = 30,
    VersionChecked = 40,
    Logging = 50,
    LoggedIn = 60,
    FailToConnect = 255,
}
