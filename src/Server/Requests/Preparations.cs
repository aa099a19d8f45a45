namespace ZarnGame;

/// <summary>The preparations that are under way, with those who wait for them.</summary>
internal sealed class Preparations : ServerService
{
    private readonly Dictionary<string, List<Action<bool>>> waiting = [];

    /// <inheritdoc cref="Preparation.Start"/>
    public void Run(Preparation preparation, Action<bool> ended)
    {
        string id = preparation.Id;
        if (waiting.TryGetValue(id, out var others))
        {
            others.Add(ended);
            Server.OnRollback(() => others.Remove(ended));
            return;
        }

        waiting[id] = [ended];
        Server.OnRollback(() => waiting.Remove(id));
        preparation.Start(Server, isDone =>
        {
            waiting.Remove(id, out var served);
            served?.ForEach(request => request(isDone));
        });
    }
}
