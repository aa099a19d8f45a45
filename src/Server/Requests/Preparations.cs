using System.Collections;

namespace ZarnGame.Server;

/// <summary>The preparations that are under way, with those who wait for them.</summary>
internal sealed class Preparations : ServerService
{
    private readonly Dictionary<string, List<Action<bool>>> waiting = [];

    /// <summary>The work on the loop that isn't finished.</summary>
    private readonly Queue<(IEnumerator Pieces, Action<bool> Ended)> unfinished = [];

    /// <inheritdoc cref="Preparation.Start"/>
    public void Run(Preparation preparation, Action<bool> ended)
    {
        var id = preparation.Id;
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

    /// <inheritdoc cref="Preparation.OnLoop"/>
    public void RunInPieces(IEnumerator pieces, Action<bool> ended)
    {
        unfinished.Enqueue((pieces, ended));
        if (unfinished.Count == 1) Server.PostOutside(RunNextPiece);
    }

    /// <summary>However many preparations there are, a batch runs one piece.</summary>
    private void RunNextPiece()
    {
        var (pieces, ended) = unfinished.Peek();
        bool goesOn = false, isKept = Server.Transact(() => { goesOn = pieces.MoveNext(); });
        unfinished.Dequeue();
        if (isKept && goesOn) unfinished.Enqueue((pieces, ended));
        if (unfinished.Count > 0) Server.PostOutside(RunNextPiece);
        if (!isKept || !goesOn) ended(isKept);
    }
}
