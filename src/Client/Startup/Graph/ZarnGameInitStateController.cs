namespace ZarnGame.Client;

/// <summary>Runs a graph level by level: all nodes of a level at once, and the next level when all have completed.</summary>
public sealed class ZarnGameInitStateController
{
    public async Task Execute(IReadOnlyList<ZarnGameInitState> level, CancellationToken token)
    {
        while (level.Count > 0 && !token.IsCancellationRequested)
        {
            await Task.WhenAll(level.Select(node => node.Execute(token)));
            level = [.. level.SelectMany(static node => node.Children).Distinct()];
        }
    }
}
