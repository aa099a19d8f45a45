namespace ZarnGame.Server;

/// <summary>Hashes passwords on the pool. Each origin gets a few at once and waits in line for more, so that it can't occupy all processors.</summary>
internal sealed class PasswordHashing : ServerService
{
    private const int AtOnce = 4;

    private readonly Dictionary<string, Line> lines = [];

    /// <summary>Like <see cref="Reply.SendAfter"/>, once it is the origin's turn.</summary>
    public GameOPResultCode? SendAfter<T>(Reply reply, Func<T> hash, Func<T, GameOPResultCode?> finish)
    {
        var origin = reply.Connection.Origin ?? "";
        Server.PostOutside(() =>
        {
            if (!lines.TryGetValue(origin, out var line)) lines[origin] = line = new Line();
            line.Waiting.Enqueue((reply.Connection, Start));
            StartNext(origin);
        });
        return null;

        void Start() => Server.StartBackgroundWork(
            hash,
            result =>
            {
                End(origin);
                reply.Connection.UseLoop(() => reply.Transact(() => finish(result)));
            },
            () =>
            {
                End(origin);
                reply.Refuse(GameOPResultCode.UnknowError);
            });
    }

    private void StartNext(string origin)
    {
        var line = lines[origin];
        while (line.Running < AtOnce && line.Waiting.TryDequeue(out var next))
        {
            if (!next.Connection.IsOpen) continue;
            line.Running++;
            next.Start();
        }
        if (line.Running == 0) lines.Remove(origin);
    }

    private void End(string origin)
    {
        lines[origin].Running--;
        StartNext(origin);
    }

    private sealed class Line
    {
        public Queue<(ClientConnection Connection, Action Start)> Waiting { get; } = [];

        public int Running { get; set; }
    }
}
