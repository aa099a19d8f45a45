namespace Engine;

/// <summary>Steps all that moves by itself, in the order in which it came on.</summary>
internal sealed class MotionSystem : FrameSystem
{
    private readonly List<IMoving?> moving = [];

    protected internal override bool IsBusy => moving.Exists(static thing => thing is { IsBusy: true });

    public void Add(IMoving thing) => moving.Add(thing);

    public void Remove(IMoving thing)
    {
        var place = moving.IndexOf(thing);
        if (place >= 0) moving[place] = null;
    }

    protected internal override void StepAnimators()
    {
        // Components enabled during this loop already show their start and are stepped in the next frame.
        for (int i = 0, count = moving.Count; i < count; i++)
        {
            if (moving[i] is not { } thing) continue;
            try
            {
                thing.Move(World.Clock.FrameTime);
            }
            catch (Exception fault)
            {
                // Setting an animated value may run arbitrary code.
                Log.Error($"{thing} failed to move", fault);
            }
        }
        moving.RemoveAll(static thing => thing is null);
    }
}
