namespace ZarnGame.Server;

public sealed partial class GameServer
{
    private readonly List<OutgoingMessage> outbox = [];
    private Transaction? transaction;

    internal Transaction Transaction =>
        transaction ?? throw new InvalidOperationException("This needs a transaction. From outside the loop use GameServer.Run.");

    /// <summary>Sends an event to a player after the commit, and after the answer of the running request. Does nothing if the player is offline.</summary>
    public void Send(string playerKey, EventBase message) => Presence.ConnectionOf(playerKey)?.Send(message);

    public void Send(IEnumerable<string> playerKeys, EventBase message)
    {
        string? text = null;
        foreach (var key in playerKeys) Presence.ConnectionOf(key)?.SendEvent(message.Code, text ??= OperationBase.Serialize(message));
    }

    /// <summary>Registers the undoing of a change to state that isn't in a table. It runs outside any transaction, latest first.</summary>
    public void OnRollback(Action undo) => transaction?.WhenRolledBack.Add(undo);

    /// <summary>Runs work as one committed transaction, for tests and tools that own the loop. Exceptions roll it back and reach the caller.</summary>
    public T Run<T>(Func<T> work)
    {
        T result = default!;
        Run(() => { result = work(); });
        return result;
    }

    /// <inheritdoc cref="Run{T}"/>
    public void Run(Action work)
    {
        using var entered = Context.Enter();
        StartOnce();
        TransactOrThrow(work);
        CommitAndSend();
    }

    internal void Enlist(RecordTable table)
    {
        if (!Transaction.Tables.Contains(table)) Transaction.Tables.Add(table);
    }

    /// <returns>False if the work threw and was rolled back.</returns>
    internal bool Transact(Action work) => Transact(() =>
    {
        work();
        return true;
    });

    /// <summary>Runs work as one transaction, which is rolled back if it returns false or throws. An exception is logged.</summary>
    internal bool Transact(Func<bool> work)
    {
        try
        {
            return TransactOrThrow(work);
        }
        catch (Exception fault) when (fault is not StorageException)
        {
            Options.Log.Error($"A transaction of the server failed: {fault}");
            return false;
        }
    }

    /// <summary>Sends a message that depends on no transaction, in order with the others.</summary>
    internal void SendAfterCommit(OutgoingMessage message) => outbox.Add(message);

    private void TransactOrThrow(Action work) => TransactOrThrow(() =>
    {
        work();
        return true;
    });

    private bool TransactOrThrow(Func<bool> work)
    {
        if (transaction != null) throw new InvalidOperationException("Transactions can't be nested. Use Post to run work after this one.");
        var running = transaction = new Transaction();
        try
        {
            var keep = work();
            for (var i = 0; keep && i < running.Tables.Count; i++) running.Tables[i].Flush();
            if (keep) StoreAnswers(running);
            End(running, keep);
            return keep;
        }
        catch (Exception fault) when (fault is not StorageException && transaction != null)
        {
            End(running, kept: false);
            throw;
        }
    }

    /// <summary>A request that has changed nothing and told nobody anything can simply be executed again.</summary>
    private void StoreAnswers(Transaction running)
    {
        if (running.Answers.Count == 0 || (!Database.HasChanges && running.Events.Count == 0)) return;
        var answers = Get<LatestAnswers>();
        foreach (var (reply, message) in running.Answers)
            answers.Keep(reply, message);
        answers.Flush();
    }

    private void End(Transaction ended, bool kept)
    {
        transaction = null;
        Database.EndSavepoint(kept);
        foreach (var table in ended.Tables) table.EndTransaction(kept);
        foreach (var (reply, message) in ended.Answers)
            outbox.Add(kept || reply.IsRefusal ? message : reply.Failure(GameOPResultCode.UnknowError));
        if (kept)
        {
            foreach (var (reply, _) in ended.Answers) reply.Connection.PayFor(ended.Events);
            outbox.AddRange(ended.Events);
        }
        foreach (var action in kept ? ended.WhenKept : Enumerable.Reverse(ended.WhenRolledBack)) action();
    }

    private void CommitAndSend()
    {
        Database.Commit();
        foreach (var message in outbox) message.Transmit();
        outbox.Clear();
    }
}
