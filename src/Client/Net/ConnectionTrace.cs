namespace ZarnGame.Client;

/// <summary>The most recent traffic of all of a world's connections, for the web log. Thread-safe.</summary>
public sealed class ConnectionTrace
{
    private volatile string disconnectReason = "";

    /// <summary>Raised on any thread for every request that is sent and every response and event that is decoded.</summary>
    public event Action<OperationBase>? MessagePassed;

    public RecentLines lastRequest { get; } = new();

    public RecentLines lastResponse { get; } = new();

    public RecentLines statusQueue { get; } = new();

    public string lastDisconnectReason { get => disconnectReason; set => disconnectReason = value; }

    internal void Record(OperationBase message)
    {
        if (message is RequestBase) lastRequest.Add(message.GetType().Name);
        MessagePassed?.Invoke(message);
    }

    public sealed class RecentLines
    {
        private const int Capacity = 5;

        private readonly Queue<string> lines = [];

        public void Add(string line)
        {
            lock (lines)
            {
                lines.Enqueue(line);
                if (lines.Count > Capacity) lines.Dequeue();
            }
        }

        /// <summary>Oldest first, joined with colons.</summary>
        public override string ToString()
        {
            lock (lines) return string.Join(':', lines);
        }
    }
}
