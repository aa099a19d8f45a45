using Engine;

namespace ZarnGame;

/// <summary>Where an effect is shown: a demonstration leaves out what would distract.</summary>
public enum EffectDisplayType
{
    Normal = 0,
    Demo = 1,
}

/// <summary>
/// Tells whoever shows an effect when it strikes and when it is over, each once. The effect's clips call "OnTrigger"
/// and "OnFinish"; a state with an <see cref="ObjectEffectFinishBehavior"/> ends it, too.
/// </summary>
public class ObjectEffectWithTrigger : ZarnGameObject
{
    public List<ParticleSystem> particles_not_show_in_demo = [];

    /// <summary>With the number that the clip gives.</summary>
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

    /// <summary>An effect that can't tell its moments has them at once, so that nobody waits for it in vain.</summary>
    public void CheckFoolProoging()
    {
        mAnimator = GetComponent<Animator>();
        if (mAnimator == null || !mAnimator.Clips.SelectMany(static clip => clip.Events).Any(static moment => moment.Call is nameof(OnTrigger) or nameof(OnFinish)))
        {
            OnTriggerDelegate?.Invoke(0);
        }
        if (mAnimator != null && mAnimator.GetHook<ObjectEffectFinishBehavior>() is null) OnFinish();
    }

    protected override void OnStarted() => CheckFoolProoging();
}
