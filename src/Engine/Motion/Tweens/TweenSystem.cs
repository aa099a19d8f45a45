namespace Engine;

/// <summary>Steps the tweens that play, in the order in which they began.</summary>
internal sealed class TweenSystem : FrameSystem
{
    private readonly List<Tween?> playing = [];

    protected internal override bool IsBusy => playing.Exists(static tween => tween is { IsBusy: true });

    public void Add(Tween tween)
    {
        if (!playing.Contains(tween)) playing.Add(tween);
    }

    /// <summary>Leaves a gap in the list, which may be being iterated.</summary>
    public void Remove(Tween tween)
    {
        var place = playing.IndexOf(tween);
        if (place >= 0) playing[place] = null;
    }

    /// <summary>Those that belong to an object, one of its components or its transform, playing or paused.</summary>
    public void KillAll(SceneObject owner)
    {
        foreach (var tween in playing.ToArray())
        {
            if (tween is not null && (tween.Owner is SceneObject whole ? whole == owner : tween.Owner is Component part && part.Object == owner)) tween.Kill();
        }
    }

    protected internal override void StepTweens()
    {
        for (int i = 0, count = playing.Count; i < count; i++)
        {
            if (playing[i] is not { } tween) continue;
            if (tween.Owner is { Destroyed: true }) tween.Kill();
            else if (tween.IsPlaying) tween.Advance(World.Clock.FrameTime);
        }
        playing.RemoveAll(static tween => tween is not { IsActive: true });
    }

    protected internal override void Reset() => playing.Clear();
}
