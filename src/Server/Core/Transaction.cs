namespace ZarnGame.Server;

/// <summary>What one request, timer or hook has touched, and what depends on whether it is kept.</summary>
internal sealed class Transaction
{
    public List<RecordTable> Tables { get; } = [];

    public List<(Reply Reply, OutgoingMessage Message)> Answers { get; } = [];

    public List<OutgoingMessage> Events { get; } = [];

    public List<Action> WhenKept { get; } = [];

    public List<Action> WhenRolledBack { get; } = [];
}
