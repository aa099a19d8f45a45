namespace Engine;

/// <summary>Plays one clip at a time, without a state machine. What a clip moved stays where it left it.</summary>
public sealed class ClipPlayer : Component, IMoving
{
    [NotCopied] private readonly ClipCursor cursor = new();
    [NotCopied] private BoundClip? bound;
    [NotCopied] private int plays;

    public List<AnimationClip> Clips { get; set; } = [];

    public bool IsPlaying => bound is not null;

    /// <summary>0 stands still, a negative speed runs backwards from the end.</summary>
    public float Speed { get; set; } = 1;

    bool IMoving.IsBusy => IsPlaying && Speed != 0 && !cursor.Loops;

    /// <summary>From its start, whose values show at once. Ends with the object's or the component's activity.</summary>
    public bool Play(string name, float atSpeed = 1)
    {
        if (Find(name) is not { } clip)
        {
            Log.Error($"{Object.Path} has no clip {name}");
            return false;
        }
        if (!IsActiveAndEnabled)
        {
            Log.Warning($"Can't play {name}: {Object.Path} is off");
            return false;
        }
        plays++;
        Speed = atSpeed;
        bound = new BoundClip(clip, new DrivenValues(Object), reportMissing: true);
        bound.Take();
        cursor.Start(clip, 0, Speed < 0, clip.Loop);
        bound.Show((float)cursor.Time, 1);
        return true;
    }

    public void Stop() => bound = null;

    void IMoving.Move(float seconds)
    {
        if (bound is null || Speed == 0) return;
        List<ClipEvent>? passed = null;
        cursor.Move(seconds * Speed, stopAtEnd: false, ref passed);
        bound.Show((float)cursor.Time, 1);
        if (cursor.AtEnd) Stop();
        if (passed is null) return;
        var play = plays;
        foreach (var call in passed)
        {
            if (play != plays || !IsActiveAndEnabled || Dying) return;
            Object.SendMessage(call.Call, call.Argument);
        }
    }

    protected internal override void OnEnabled() => Object.World.System<MotionSystem>().Add(this);

    protected internal override void OnDisabled()
    {
        Stop();
        Object.World.System<MotionSystem>().Remove(this);
    }

    private AnimationClip? Find(string name) => Clips.Find(clip => clip.Name == name);
}
