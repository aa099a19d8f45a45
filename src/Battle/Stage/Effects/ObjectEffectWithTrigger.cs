using Engine;

namespace ZarnGame.Battle;

/// <summary>Where an effect is shown: a demonstration leaves out what would distract.</summary>
public enum EffectDisplayType
{
    Normal = 0,
    Demo = 1,
}

/// <summary>
/// Reports once when an effect strikes and once when it ends. The effect's clips call "OnTrigger" and "OnFinish"; a state with an
/// <see cref="ObjectEffectFinishBehavior"/> also ends it.
/// </summary>
public class ObjectEffectWithTrigger : ZarnGameObject
{
    public List<ParticleSystem> particles_not_show_in_demo = [];

    /// <summary>Receives the number that the clip passes.</summary>
    public Action<int>? OnTriggerDelegate;
    public Action? OnFinishDelegate;

    [NotCopied] protected Animator? mAnimator;

    public void SetDisplayType(EffectDisplayType displayType)
    {
        if (displayType != EffectDisplayType.Demo) return;
        foreach (var particles in particles_not_show_in_demo)
        {
            if (particles != null) particles.Object.Active = false;
        }
    }

    /// <summary>Called by the effect's clip.</summary>
    public void OnTrigger(int index)
    {
        var call = OnTriggerDelegate;
        OnTriggerDelegate = null;
        call?.Invoke(index);
    }

    /// <summary>Called by the effect's clip, its last state, or what makes it fly.</summary>
    public void OnFinish()
    {
        var call = OnFinishDelegate;
        OnFinishDelegate = null;
        call?.Invoke();
    }

    /// <summary>An effect without clip events reports both immediately, so that no caller waits for ever.</summary>
    public void CheckFoolProoging()
    {
        mAnimator = GetComponent<Animator>();
        if (mAnimator == null
            || !mAnimator.Clips.SelectMany(static clip => clip.Events).Any(static moment => moment.Call is nameof(OnTrigger) or nameof(OnFinish)))
        {
            OnTriggerDelegate?.Invoke(0);
        }
        if (mAnimator != null && mAnimator.GetHook<ObjectEffectFinishBehavior>() is null) OnFinish();
    }

    protected override void OnStarted() => CheckFoolProoging();
}
