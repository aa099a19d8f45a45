using Engine;

namespace ZarnGame;

/// <summary>All that the client knows of its player: the server's records and this device's settings.</summary>
public partial class ClientDataController
{
    private readonly FromServerData mFromServerData = new();
    private readonly ClientLocalData mClientLocalData = new();

    public static ClientDataController Instance => World.Current.System<Home>().Data;

    public FromServerData fromServerData => mFromServerData;

    public ClientLocalData clientLocalData => mClientLocalData;

    /// <summary>Keeps the one instance of a world; several worlds may live side by side.</summary>
    private sealed class Home : FrameSystem
    {
        private ClientDataController? data;

        public ClientDataController Data => data ??= new ClientDataController();
    }
}
