using Engine;
using Relay;

namespace ZarnGame;

/// <summary>The server inside the game. It opens no port; the current world's client reaches it inside the process.</summary>
internal sealed class LocalServer : IDisposable
{
    private readonly ServerThread thread;

    /// <exception cref="StorageException">The device's data folder is in use or damaged.</exception>
    public LocalServer(Device device, bool forDevelopers)
    {
        var server = new GameServer(new ServerOptions(Path.Combine(device.DataFolder, ServerCommand.Subfolder))
        {
            ForDevelopers = forDevelopers,
            Log = new LogSinks(Log.Info, Log.Warning, Log.Error),
        });
        ServerRoute.Current.Links = new InProcessLinks(new InProcessEndpoint { Acceptor = server.Acceptor });
        thread = new ServerThread(server);
        // Playing on would lose everything, since nothing is saved any more.
        thread.Stopped.ContinueWith(_ => device.Quit(), CancellationToken.None, TaskContinuationOptions.OnlyOnFaulted, TaskScheduler.Default);
    }

    /// <summary>Stops the server, and throws what stopped it earlier.</summary>
    public void Dispose()
    {
        thread.Dispose();
        thread.Stopped.GetAwaiter().GetResult();
    }
}
