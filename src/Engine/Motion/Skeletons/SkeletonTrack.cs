/*
 * Binds one clip at a time to the driven values of the renderer's object, while a cursor carries
 * the time that the bound clip shows.
 */
namespace Engine;

/// <summary>Plays one clip after the other on a skeleton without a state machine.</summary>
internal sealed class SkeletonTrack(SkeletonRenderer on)
{
    private readonly DrivenValues values = new(on.Object);
    private readonly ClipCursor cursor = new();
    private BoundClip? bound;

    public bool IsBusy => bound is not null && !cursor.Loops && !cursor.AtEnd;

    public void Play(AnimationClip clip, bool loop)
    {
        bound = new BoundClip(clip, values, reportMissing: true);
        values.GiveBack(bound);
        bound.Take();
        cursor.Start(clip, 0, runsBackwards: false, loop);
        // Shows time 0 at once, without waiting for the first Move.
        bound.Show(0, 1);
    }

    public void Stop()
    {
        bound = null;
        values.GiveBack();
    }

    public void Move(float seconds)
    {
        if (bound is null || cursor.AtEnd) return;
        List<ClipEvent>? passed = null;
        cursor.Move(seconds, stopAtEnd: false, ref passed);
        bound.Show((float)cursor.Time, 1);
        if (passed is null) return;
        // Sent after the new pose is shown; a receiver may call Play or Stop here, as bound isn't
        // read again.
        foreach (var call in passed) on.Object.SendMessage(call.Call, call.Argument);
    }
}
