using Engine;

namespace ZarnGame.Unseen;

/// <summary>Holds hidden card widgets for a hand that has no pool of its own.</summary>
public class HandCardManager : Component
{
    [NotCopied] private readonly Queue<NextGenerationBattleCard> _pool = new();

    public void InitPool() => ClearPool();

    /// <summary>Destroys the pooled widgets.</summary>
    public void ClearPool()
    {
        while (_pool.TryDequeue(out var widget)) Destroy(widget.Object);
    }
}
