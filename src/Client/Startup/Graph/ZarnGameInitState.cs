using System.Diagnostics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A node of a start-up graph.</summary>
public sealed class ZarnGameInitState(EZarnInitStatus _state, Func<CancellationToken, Task> Event)
{
    /// <summary>The step runs only when all of these are finished.</summary>
    public List<ZarnGameInitState> ConditionStates { get; } = [];

    /// <summary>Visited on the next level, whether or not this node's step has run.</summary>
    public List<ZarnGameInitState> Children { get; } = [];

    public bool IsFinished { get; private set; }

    public ZarnGameInitState Then(params ZarnGameInitState[] children)
    {
        Children.AddRange(children);
        return this;
    }

    public async Task Execute(CancellationToken token)
    {
        IsFinished = token.IsCancellationRequested;
        if (IsFinished || !ConditionStates.TrueForAll(static condition => condition.IsFinished)) return;
        var watch = Stopwatch.StartNew();
        Log.Info($"[ZarnGameInitState.Execute] {_state} strat.");
        await Event(token);
        IsFinished = true;
        Log.Info($"[ZarnGameInitState.Execute] {_state} end. {watch.ElapsedMilliseconds}");
    }
}
