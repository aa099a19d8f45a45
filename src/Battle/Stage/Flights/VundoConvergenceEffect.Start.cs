/*
 * Builds a flight and sets it going. Each factory method lets Make instantiate the template and
 * store the callbacks, settles count, and passes the start in the flight's local space to
 * StartEffect. That computes the timing, creates the icons and finally sets isInit, from which
 * point OnFrame moves them. The battle variants then lower the drawing order, which has to wait
 * until the icons exist.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

public partial class VundoConvergenceEffect
{
    /// <summary>Starts a flight of the named sprite from a position on the interface.</summary>
    /// <param name="reachCallback">Called when the first icon arrives.</param>
    /// <param name="endCallback">Called when the flight is over.</param>
    /// <param name="subCallback">Called for every icon that arrives.</param>
    /// <returns>null if the template is missing.</returns>
    public static VundoConvergenceEffect? Create(Transform parent, Vector3 startPoint, Vector3 endPoint, string iconImage, int count,
        Action? reachCallback = null, Action? endCallback = null, Action? subCallback = null)
    {
        if (Make(parent, reachCallback, endCallback, subCallback) is not { } flight) return null;
        flight.count = count;
        // The remainder makes two waves: even icons burst at once, odd ones one explosionInterval
        // later.
        flight.StartEffect(flight.Transform.InverseTransformPoint(startPoint), endPoint,
            StaticDataGetter.LoadSpriteInAtlas("Sprite/", iconImage), null, static i => i % 2);
        return flight;
    }

    /// <summary>From a place of the stage to one of the interface.</summary>
    public static VundoConvergenceEffect? CreateBattleWorldToUI(Transform parent, Vector3 startPoint, Vector3 endPoint, EWordType iconImage, int count,
        Sprite? overrideSprite = null, Material? overrideTrailMat = null, Action? reachCallback = null, Action? endCallback = null, Action? subCallback = null)
    {
        if (Make(parent, reachCallback, endCallback, subCallback) is not { } flight) return null;
        // One icon per 500 life here, so 1200 life sends 2; between interface places 10 life are
        // enough for one.
        var (icon, trail) = flight.Choose(iconImage, count, lifePerIcon: 500);
        // Choose does not know ingredients and would leave count at 0; 12 of them make 2 icons,
        // and their sprite has to come from overrideSprite.
        if (iconImage is EWordType.Ingredient) flight.count = Share(count, 5);
        // If the start has no place on the canvas, the flight ends at once: the reach and end
        // callbacks run before this method returns, and subCallback does not run.
        if (StagePlaces.TryGetOnCanvas(startPoint, out var seen))
            flight.StartEffect(flight.Transform.InverseTransformPoint(seen), endPoint, Either(overrideSprite, icon), Either(overrideTrailMat, trail));
        else flight.EndEffect();
        flight.StayBelowPopups();
        return flight;
    }

    public static VundoConvergenceEffect? CreateBattleUIToUI(Transform parent, Vector3 startPoint, Vector3 endPoint, EWordType iconImage, int count,
        Action? reachCallback = null, Action? endCallback = null, Action? subCallback = null)
    {
        if (Make(parent, reachCallback, endCallback, subCallback) is not { } flight) return null;
        var (icon, trail) = flight.Choose(iconImage, count, lifePerIcon: 10);
        flight.StartEffect(flight.Transform.InverseTransformPoint(startPoint), endPoint, icon, trail);
        flight.StayBelowPopups();
        return flight;
    }

    public static VundoConvergenceEffect? Create(Transform parent, Vector3 startPoint, Vector3 endPoint, FinalRewardType iconImage, int count,
        Action? reachCallback = null, Action? endCallback = null, Action? subCallback = null, Sprite? overrideSprite = null, Material? overrideTrailMat = null)
    {
        if (Make(parent, reachCallback, endCallback, subCallback) is not { } flight) return null;
        var (icon, trail) = flight.Choose(iconImage, count);
        flight.StartEffect(flight.Transform.InverseTransformPoint(startPoint), endPoint, Either(overrideSprite, icon), Either(overrideTrailMat, trail));
        return flight;
    }

    private static T? Either<T>(T? wanted, T? usual) where T : EngineObject => wanted != null ? wanted : usual;

    /// <summary>
    /// Without the template the result is null and none of the callbacks runs, so a caller that
    /// waits for one has to check the result.
    /// </summary>
    private static VundoConvergenceEffect? Make(Transform parent, Action? reachCallback, Action? endCallback, Action? subCallback)
    {
        if (StaticDataGetter.LoadPrefab("UIEffect/" + nameof(VundoConvergenceEffect)) is not { } template) return null;
        var flight = SceneObject.Instantiate(template, parent).GetComponent<VundoConvergenceEffect>()!;
        // Place and scale are set before the callers convert their points into the flight's local
        // space; changing them later would shift the start and end.
        flight.Transform.LocalPosition = Vector3.Zero;
        flight.Transform.LocalScale = Vector3.One;
        flight.reachCallback = reachCallback;
        flight.endCallback = endCallback;
        flight.subCallback = subCallback;
        return flight;
    }

    /// <summary>Rewards fly over popups, but a battle goes on behind them, and behind its opened history.</summary>
    private void StayBelowPopups()
    {
        const int BattleOrder = 8;
        if (GetComponent<Canvas>() is { } canvas) canvas.Order = BattleOrder;
        foreach (var icon in subEffects)
        {
            if (icon.trailRenderer != null) icon.trailRenderer.Order = BattleOrder - 1;
        }
    }

    /// <param name="start">In the flight's local space.</param>
    /// <param name="end">In world space.</param>
    /// <param name="wave">Icons of one wave burst together; <c>null</c> sends them one after the other.</param>
    private void StartEffect(Vector3 start, Vector3 end, Sprite? icon, Material? trail, Func<int, int>? wave = null)
    {
        // With the default times, 5 icons take 0.12 + 4 * 0.05 = 0.32 seconds to burst, and 0.32 +
        // 1 + 2 * 0.2 = 1.72 seconds until the last of three groups has landed.
        startPoint = start;
        endPoint = Transform.InverseTransformPoint(end);
        totalExplosionTime = explosionTime + (explosionInterval * (count - 1));
        totalTime = totalExplosionTime + flyTime + (flyInterval * (totalFlyingGroup - 1));
        for (var i = 0; i < count; i++)
        {
            // An icon that cannot be made is skipped, while the timing still reckons with the full
            // count.
            if (VundoConvergenceSubEffect.Create(Transform, start, icon, trail, RandomDirection(),
                explosionInterval * (wave?.Invoke(i) ?? i)) is not { } made) continue;
            // The first icons take one group each, so that no group stays empty when there are
            // enough of them; the rest are spread at random.
            made.flyingGroup = i < totalFlyingGroup ? i : (int)Object.World.Random.Next(0, totalFlyingGroup);
            subEffects.Add(made);
            // Puts the icon at its place for time 0 and shows it if its offset is 0; the others
            // stay hidden until a frame passes their offset.
            UpdateSubEffect(made, 0, 0);
        }
        // Comes last, because OnFrame and Finish do nothing before it is set.
        isInit = true;
    }

    /// <summary>A point of a ball's surface, seen from the front.</summary>
    private Vector3 RandomDirection()
    {
        var random = Object.World.Random;
        // The random number is the depth on a unit ball: 0.6 leaves a radius of 0.8. Dropping the
        // depth afterwards keeps the vector's length at 1 or less, with more icons near the rim
        // than in the middle.
        var radius = MathF.Sqrt(1 - MathF.Pow(random.Next(-1, 1), 2));
        var (sin, cos) = MathF.SinCos(random.Next(0, MathF.Tau));
        return new Vector3(radius * cos, radius * sin, 0);
    }
}
