namespace Engine;

/// <summary>Steps the tweens that play, in the order in which they began.</summary>
internal sealed class TweenSystem : FrameSystem
{
    private readonly List<Tween> playing = [];

    protected internal override bool IsBusy => playing.Exists(static tween => tween.IsBusy);

    public void Add(Tween tween)
    {
        if (!playing.Contains(tween)) playing.Add(tween);
    }

    public void Remove(Tween tween) => playing.Remove(tween);

    /// <summary>Those that belong to an object, one of its components or its transform, playing or paused.</summary>
    public void KillAll(SceneObject owner)
    {
        foreach (var tween in playing.ToArray())
        {
            if (tween.Owner is SceneObject whole ? whole == owner : tween.Owner is Component part && part.Object == owner) tween.Kill();
        }
    }

    protected internal override void StepTweens()
    {
        for (int i = 0, count = playing.Count; i < count; i++)
        {
            if (playing[i].Owner is { Destroyed: true }) playing[i].Kill();
            else if (playing[i].IsPlaying) playing[i].Advance(World.Clock.FrameTime);
        }
        playing.RemoveAll(static tween => !tween.IsActive);
    }

    protected internal override void Reset() => playing.Clear();
}
