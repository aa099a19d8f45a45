using Relay;

namespace ZarnGame.Client;

/// <summary>The two threads of a client on a network link: one receives and joins parts, the other decodes messages.</summary>
internal sealed class RelayClientUpdateThreadJob
{
    /// <summary>The link's wait cannot be interrupted, so this is the longest that <see cref="Stop"/> blocks.</summary>
    private static readonly TimeSpan ReceiveWait = TimeSpan.FromMilliseconds(16);

    private readonly SemaphoreSlim decodeWork = new(0);
    private readonly Thread[] threads;
    private volatile bool isStopping;

    public RelayClientUpdateThreadJob(MorviaRelayClient client, IClientLink link) =>
        threads = [Loop("Relay receive", () => Receive(client, link)), Loop("Relay decode", () => Decode(client))];

    public bool IsAlive => Array.TrueForAll(threads, static thread => thread.IsAlive);

    public void Start()
    {
        foreach (var thread in threads) thread.Start();
    }

    public void WakeDecoder() => decodeWork.Release();

    public void Stop()
    {
        isStopping = true;
        WakeDecoder();
        foreach (var thread in threads)
        {
            if (thread != Thread.CurrentThread) thread.Join();
        }
    }

    private static void Receive(MorviaRelayClient client, IClientLink link)
    {
        // Unread input would end the link's wait at once, again and again.
        if (client.IsServicePaused || client.State == RelayClientState.NotConnected) Thread.Sleep(ReceiveWait);
        else link.WaitForInput(ReceiveWait);
        client.Service();
    }

    private void Decode(MorviaRelayClient client)
    {
        decodeWork.Wait();
        if (!isStopping) client.DecodeAndFlushAllIncoming();
    }

    private Thread Loop(string name, Action step) => new(() =>
    {
        while (!isStopping) step();
    })
    {
        Name = name,
        IsBackground = true,
    };
}
