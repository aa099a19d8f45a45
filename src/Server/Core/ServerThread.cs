namespace ZarnGame.Server;

/// <summary>Runs a server's loop in real time, and owns the server.</summary>
public sealed class ServerThread : IDisposable
{
    private readonly GameServer server;
    private readonly Thread thread;
    private readonly TaskCompletionSource stopped = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private volatile bool isStopping;

    /// <summary>Returns at once. Clients may connect while the server loads its content; their requests wait.</summary>
    public ServerThread(GameServer server)
    {
        this.server = server;
        thread = new Thread(Run) { Name = "Server", IsBackground = true };
        // The server must not inherit the context of the client that starts it.
        thread.UnsafeStart();
    }

    /// <summary>Completes when the loop has ended; with the exception if it could not go on, usually a <see cref="StorageException"/>.</summary>
    public Task Stopped => stopped.Task;

    /// <summary>Serves what has already arrived, then stops.</summary>
    public void Dispose()
    {
        isStopping = true;
        server.Enqueue(static () => { });
        thread.Join();
    }

    /// <summary>The serialisers are built on first use, which would delay the first login. The client is still opening its window.</summary>
    private void RehearseLogin()
    {
        foreach (var account in server.Accounts.PeekAll($"WHERE is_computer = {false} LIMIT 1"))
        {
            var stored = StoredForm.Write(account);
            // The messages' serialisers are others than the storage's, so another core can build them.
            Task.Run(() => ProtoBuf.Serializer.DeepClone(StoredForm.Read<Account>(stored).Data));
        }
    }

    private void Run()
    {
        try
        {
            using (server)
            {
                OperationClient.InitializeAsync();
                Task.Run(StoredForm.Prepare<Account>);
                server.RunBatch();
                using (server.Context.Enter())
                    server.Transact(RehearseLogin);
                while (!isStopping)
                {
                    server.RunBatch();
                    if (!isStopping) server.WaitForWork();
                }
                server.RunBatch();
            }
            stopped.SetResult();
        }
        catch (Exception fault)
        {
            stopped.SetException(fault);
        }
    }
}
