using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A burst of particles that home in on a counter at the end of their life. Screens use <see cref="VundoConvergenceEffect"/> instead.</summary>
public class ConvergenceEffectGai : Component
{
    [Part] public ParticleSystem PS = null!;
    public Sprite? CashIcon;
    public Sprite? DiamondIcon;
    public Sprite? ExpIcon;

    /// <summary>Seconds that a particle lives, and how many of the last ones it flies to the counter.</summary>
    public float TotalLifeTime = 1.2f;
    public float FlyTime = 0.7f;

    [NotCopied] private Vector3 endPos;

    /// <param name="callBack">Called when the last particle is gone.</param>
    public void Initial(int particleNum, Vector3 startPoint, Vector3 endPoint, FinalRewardType type, Action? callBack)
    {
        Transform.Position = startPoint;
        endPos = endPoint;
        PS.Bursts = [new(0, Math.Clamp((int)MathF.Sqrt(Math.Max(0, particleNum)), 10, 50))];
        PS.Sprite = type switch
        {
            FinalRewardType.Experience => ExpIcon,
            FinalRewardType.Diamond => DiamondIcon,
            FinalRewardType.Money => CashIcon,
            _ => null,
        };
        PS.Life = PS.Duration = TotalLifeTime;
        PS.Finished = () =>
        {
            callBack?.Invoke();
            Destroy(Object, 1);
        };
        PS.Play();
    }

    protected override void OnLateFrame()
    {
        var local = PS.Transform.InverseTransformPoint(endPos);
        Vector2 end = new(local.X, local.Y);
        foreach (ref var particle in PS.Particles)
        {
            if (particle.Remaining >= FlyTime) continue;
            particle.Velocity = Vector2.Zero;
            particle.Position += (end - particle.Position) * Math.Min(1, Clock.FrameTime / particle.Remaining);
        }
    }
}
