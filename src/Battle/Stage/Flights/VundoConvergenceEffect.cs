using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// A swarm of icons: they burst out of the place where something was gained, and fly in groups to the counter that
/// shows it.
/// </summary>
[NeedsRect]
public partial class VundoConvergenceEffect : Component
{
    public const int MAXPARTICLECOUNT = 20;

    /// <summary>The progress at which an icon counts as arrived.</summary>
    private const float Arrival = 0.9f;

    /// <summary>How far icons burst.</summary>
    public float explosionLength = 10;
    public Curve curveExplosion = Curve.Parse("0:0 1:1");
    public Curve curveExplosionInFlying = Curve.Parse("0:1 1:0");
    public Curve curveStartToEnd = Curve.Parse("0:0 1:1");
    public Curve curveExplosionScale = Curve.Constant(1);
    public Curve curveFlyingScale = Curve.Constant(1);

    /// <summary>When the way sideways and upwards is gone, in shares of the time: different ones bend the way.</summary>
    public Curve curveFlyingXRatio = Curve.Parse("0:0 1:1");
    public Curve curveFlyingYRatio = Curve.Parse("0:0 1:1");

    /// <summary>Seconds: an icon bursts, the next one follows; a group flies, the next one follows.</summary>
    public float explosionTime = 0.12f;
    public float explosionInterval = 0.05f;
    public float flyTime = 1;
    public float flyInterval = 0.2f;
    public int totalFlyingGroup = 3;

    [NotCopied] private readonly List<VundoConvergenceSubEffect> subEffects = [];
    [NotCopied] private Vector3 startPoint;
    [NotCopied] private Vector3 endPoint;
    [NotCopied] private int count;
    [NotCopied] private bool isInit;
    [NotCopied] private bool isFirstReach;
    [NotCopied] private float currentTime;
    [NotCopied] private float totalTime = 1;
    [NotCopied] private float totalExplosionTime;
    private Action? reachCallback;
    private Action? endCallback;
    private Action? subCallback;

    /// <summary>Seconds until the last icon has arrived.</summary>
    public float GetFlyingTime() => (flyInterval * (totalFlyingGroup - 1)) + flyTime + totalExplosionTime;

    /// <summary>Seconds until the first one has.</summary>
    public float GetReachTime() => totalExplosionTime + (flyTime * 0.7f);

    /// <summary>Seconds during which they keep arriving.</summary>
    public float GetGapTime() => explosionInterval * (count - 1) * 0.7f is var gap and > 0 ? gap : 0.35f;

    /// <summary>The first icon has arrived; only its first call counts.</summary>
    public void ReachCallBack()
    {
        if (isFirstReach) return;
        isFirstReach = true;
        reachCallback?.Invoke();
    }

    /// <summary>Moves an icon to where it is at a time.</summary>
    public void UpdateSubEffect(VundoConvergenceSubEffect subEffect, float prevTime, float curTime)
    {
        if (prevTime <= subEffect.offsetTime && subEffect.offsetTime <= curTime) subEffect.SetActive(true);
        if (curTime <= totalExplosionTime)
        {
            var burst = Math.Clamp((curTime - subEffect.offsetTime) / explosionTime, 0, 1);
            subEffect.SetPosition(startPoint + (subEffect.explosionVector * (curveExplosion.At(burst) * explosionLength)));
            subEffect.SetScale(curveExplosionScale.At(burst));
            return;
        }
        var departure = totalExplosionTime + (flyInterval * subEffect.flyingGroup);
        if (curTime <= departure)
        {
            subEffect.SetPosition(PlaceOf(subEffect, 0));
            return;
        }
        var flown = Math.Clamp((curTime - departure) / flyTime, 0, 1);
        if (curveStartToEnd.At(flown) >= Arrival)
        {
            SubToEnd(subEffect);
            ReachCallBack();
        }
        if (flown >= 1) subEffect.SetActive(false);
        subEffect.SetScale(curveFlyingScale.At(flown));
        subEffect.SetPosition(PlaceOf(subEffect, flown));
    }

    /// <summary>An icon has arrived; only its first call counts.</summary>
    public void SubToEnd(VundoConvergenceSubEffect sub)
    {
        if (sub.isReachEnd) return;
        sub.isReachEnd = true;
        subCallback?.Invoke();
    }

    /// <summary>Ends a flight early. Its counter rises as if the icons had arrived.</summary>
    public void Finish()
    {
        if (isInit) EndEffect();
    }

    public void EndEffect()
    {
        isInit = false;
        ReachCallBack();
        Destroy(Object, 0.01f);
        endCallback?.Invoke();
    }

    protected override void OnFrame()
    {
        if (!isInit) return;
        var now = currentTime + Clock.FrameTime;
        foreach (var icon in subEffects) UpdateSubEffect(icon, currentTime, now);
        currentTime = now;
        if (now >= totalTime) EndEffect();
    }

    private Vector3 PlaceOf(VundoConvergenceSubEffect icon, float flown)
    {
        var length = curveStartToEnd.LastTime;
        var way = endPoint - startPoint;
        var gone = new Vector3(
            curveStartToEnd.At(curveFlyingXRatio.At(flown) * length),
            curveStartToEnd.At(curveFlyingYRatio.At(flown) * length),
            curveStartToEnd.At(flown));
        return startPoint + (gone * way) + (icon.explosionVector * (curveExplosionInFlying.At(flown) * explosionLength));
    }
}
