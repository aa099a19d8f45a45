using System.Collections;

namespace Engine;

/// <summary>Keeps the routines that sleep and wakes those whose time has come, in the order in which they fell asleep.</summary>
public sealed class RoutineRunner
{
    private readonly List<Routine>[] parked = [[], [], []];
    private readonly Dictionary<Component, List<Routine>> byOwner = new();
    private readonly List<Routine> due = [];

    public bool IsBusy => byOwner.Count > 0;

    internal IEnumerable<Component> Owners => byOwner.Keys;

    internal WorldClock Clock => World.Current.Clock;

    /// <summary>The first step runs inside this call. On an inactive or destroyed owner it stays the only one.</summary>
    public Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(this, owner, steps);
        if (!byOwner.TryGetValue(owner, out var own)) byOwner[owner] = own = [];
        own.Add(routine);
        routine.Advance();
        if (routine.IsRunning && (owner.Ending || !owner.Object.ActiveInHierarchy))
        {
            Log.Warning($"A routine was started on {owner}, which is off: it ends after its first step");
            routine.Stop();
        }
        return routine;
    }

    public void StopAll(Component owner)
    {
        if (!byOwner.TryGetValue(owner, out var own)) return;
        foreach (var routine in own.ToArray()) routine.Stop();
    }

    internal void StopEverything()
    {
        foreach (var owner in byOwner.Keys.ToArray()) StopAll(owner);
    }

    internal void Park(Routine routine, RoutinePhase phase) => parked[(int)phase].Add(routine);

    internal void Forget(Routine routine)
    {
        if (!byOwner.TryGetValue(routine.Owner, out var own)) return;
        own.Remove(routine);
        if (own.Count == 0) byOwner.Remove(routine.Owner);
    }

    internal void Run(RoutinePhase phase, WorldClock clock)
    {
        var list = parked[(int)phase];
        if (list.Count == 0) return;
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            var routine = list[i];
            if (!routine.IsAsleep) continue;
            if (routine.IsDue(clock)) due.Add(routine);
            else list[kept++] = routine;
        }
        list.RemoveRange(kept, list.Count - kept);

        // A routine may be stopped by one that runs before it.
        var ready = due.ToArray();
        due.Clear();
        foreach (var routine in ready)
        {
            if (routine.IsRunning) routine.Advance();
        }
    }
}
