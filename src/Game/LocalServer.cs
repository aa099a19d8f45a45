using Engine;
using Relay;

namespace ZarnGame.Game;

/// <summary>The server inside the game. It opens no port, and starts on a worker while the window opens.</summary>
internal sealed class LocalServer : IDisposable
{
    private readonly InProcessEndpoint endpoint = new();
    private readonly StorageFolder storage;
    private readonly Task<TableSet> started;
    private ServerThread? thread;

    public LocalServer(Device device, bool forDevelopers)
    {
        var options = new ServerOptions(Path.Combine(device.DataFolder, ServerCommand.Subfolder))
        {
            ForDevelopers = forDevelopers,
            WarmsUp = true,
            // Its one player has nobody to share the loop with.
            Limits = new() { LoopShare = 1 },
            Log = new LogSinks(Log.Info, Log.Warning, Log.Error),
        };
        storage = new StorageFolder(options.DataFolder);
        started = Task.Run(() => Start(options, device));
    }

    /// <summary>Completes with the program's tables. It fails if the content has mistakes, or the data folder is in use or damaged.</summary>
    public Task<TableSet> Started => started;

    /// <summary>What stopped the running server, and the game with it; <c>null</c> if nothing has.</summary>
    public Exception? Fault => thread?.Stopped.Exception?.GetBaseException();

    /// <summary>Points the current world's client at this server.</summary>
    public void Route()
    {
        ServerRoute.Current.Links = new InProcessLinks(endpoint);
        ServerRoute.Current.Storage = new StorageClient(InProcessStorage.Address, new InProcessStorage(storage));
    }

    /// <summary>Stops the server, and throws what stopped it earlier or kept it from starting.</summary>
    public void Dispose()
    {
        started.GetAwaiter().GetResult();
        thread!.Dispose();
        thread.Stopped.GetAwaiter().GetResult();
    }

    /// <summary>Only to save time: a mistake shows when the tables are used.</summary>
    private static void ParseTables()
    {
        using (new GameContext(TimeProvider.System, seed: 0, GameContent.Tables).Enter())
            GameExcelManagerLoader.initialExcelManagers();
    }

    private TableSet Start(ServerOptions options, Device device)
    {
        // Server and client share these tables.
        Task.Run(ParseTables);
        var server = new GameServer(options);
        thread = new ServerThread(server);
        endpoint.Acceptor = server.Acceptor;
        // Playing on would lose everything, since nothing is saved any more.
        thread.Stopped.ContinueWith(_ => device.Quit(), CancellationToken.None, TaskContinuationOptions.OnlyOnFaulted, TaskScheduler.Default);
        storage.Publish();
        return GameContent.Tables;
    }
}
