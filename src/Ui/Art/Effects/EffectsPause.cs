using Engine;

namespace ZarnGame.Ui;

/// <summary>Lets an effect or a figure play for a while, and then holds it: a moment to look at.</summary>
internal sealed class EffectsPause : Component
{
    private float played;

    public float After { get; init; }

    /// <summary>Effects call this when they strike; this scene ignores it.</summary>
    public void OnTrigger(int index) { }

    protected override void OnFrame()
    {
        played += Object.World.Clock.FrameTime;
        if (played < After) return;
        foreach (var system in Object.GetComponentsInChildren<ParticleSystem>()) system.Speed = 0;
        foreach (var animator in Object.GetComponentsInChildren<Animator>()) animator.Speed = 0;
        foreach (var figure in Object.GetComponentsInChildren<SkeletonRenderer>()) figure.Frozen = true;
        Enabled = false;
    }
}
