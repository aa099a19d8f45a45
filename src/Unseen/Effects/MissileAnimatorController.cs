/*
 * Switches a missile between charging and flying, and hands the events of its clip to callbacks.
 * The owner sets the callbacks and calls Init, which puts the missile into its charging state.
 * From then on the clip drives it by calling the public event methods, and an event without a
 * callback does nothing.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Lights a missile's fires when its clip says so, and passes on what the clip tells.</summary>
public class MissileAnimatorController : Component
{
    public ParticleSystem? rocketCharge;
    public ParticleSystem? rocketFly;
    public ParticleSystem? explosion;
    public ParticleSystem? floorExplosion;

    private Action<int>? OnTriggerDelegate;
    private Action? OnFinishDelegate;
    private Action? BeforeMissileLandingDelegate;

    [NotCopied] private Animator? animator;

    /// <summary>Non-<c>null</c> arguments replace the earlier callbacks.</summary>
    public void SetCallBack(Action<int>? onTrigger, Action? onFinish, Action? beforeLanding)
    {
        OnTriggerDelegate = onTrigger ?? OnTriggerDelegate;
        OnFinishDelegate = onFinish ?? OnFinishDelegate;
        BeforeMissileLandingDelegate = beforeLanding ?? BeforeMissileLandingDelegate;
    }

    /// <summary>
    /// Can be called again to reuse the missile: it stops what Fire started and sets "Shoot" back
    /// to 0. The animator is looked up first because SetShoot does nothing without it.
    /// </summary>
    public void Init()
    {
        animator = GetComponent<Animator>();
        Set(rocketCharge, playing: true);
        Set(rocketFly, playing: false);
        Set(explosion, playing: false);
        Set(floorExplosion, playing: false);
        SetShoot(0);
    }

    /// <summary>These are called by the missile's clip.</summary>
    public void Fire()
    {
        Set(rocketCharge, playing: false);
        // This one belongs to the launch, not to the landing: it starts together with the flight.
        Set(explosion, playing: true);
        Set(rocketFly, playing: true);
        SetShoot(1);
    }

    public void BeforeMissileLanding() => BeforeMissileLandingDelegate?.Invoke();

    public void OnTrigger(int index) => OnTriggerDelegate?.Invoke(index);

    public void OnFinish() => OnFinishDelegate?.Invoke();

    private void SetShoot(float value)
    {
        if (animator != null) animator.SetFloat("Shoot", value);
    }

    private static void Set(ParticleSystem? particles, bool playing)
    {
        // Each particle system is optional, so a missile may lack some of them.
        if (particles == null) return;
        if (playing) particles.Play();
        else particles.Stop();
    }
}
