namespace Engine;

/// <summary>The objects passed to <c>Destroy</c>, which stay usable until the end of the frame.</summary>
internal sealed class Destructions
{
    private readonly List<(EngineObject Thing, double At)> waiting = [];

    public void Add(EngineObject thing, float delay)
    {
        if (delay > 0)
        {
            waiting.Add((thing, Clock.GameTime + delay));
            return;
        }
        thing.Condemned = true;
        if (thing is SceneObject whole)
        {
            whole.SettleDying();
            if (whole.Transform.Parent is { } above) above.ChildSwitched();
        }
        else thing.Dying = true;
        waiting.Add((thing, double.NegativeInfinity));
    }

    public void CarryOut(WorldClock clock)
    {
        // Their hooks may destroy further objects; those belong to the same frame.
        for (var i = 0; i < waiting.Count; i++)
        {
            if (waiting[i].At > clock.GameTime) continue;
            waiting[i].Thing.DestroyNow();
        }
        waiting.RemoveAll(static entry => entry.Thing.Destroyed);
    }
}
