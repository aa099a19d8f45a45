/*
 * Both queries go through the colliders of the current world and put each to one shared test of
 * layer, box and length. One keeps just the closest hit as it goes, the other gathers every hit
 * and then sorts.
 */
using System.Numerics;

namespace Engine;

public readonly record struct RayHit(BoxCollider Collider, Vector3 Point, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>
/// Asks which colliders a ray meets: <c>Rays.Nearest(camera.ScreenToRay(point), LayerNames.MaskOf(...))</c>. Layers
/// are those of the colliders' objects, one bit each.
/// </summary>
public static class Rays
{
    private static readonly Comparison<RayHit> NearestFirst = static (a, b) => a.Distance.CompareTo(b.Distance);

    public static RayHit? Nearest(Ray ray, int layers = Camera.Everything, float length = float.PositiveInfinity)
    {
        RayHit? nearest = null;
        foreach (var collider in World.Current.System<ColliderList>().Colliders)
        {
            // While nothing is found, the comparison with null is false, so the first hit is
            // taken. Of two at equal distance, the earlier in the list stays.
            if (!Meets(collider, ray, layers, length, out var distance) || distance >= nearest?.Distance) continue;
            nearest = new RayHit(collider, ray.PointAt(distance), distance);
        }
        return nearest;
    }

    /// <summary>All hits, the nearest first.</summary>
    public static List<RayHit> All(Ray ray, int layers = Camera.Everything, float length = float.PositiveInfinity)
    {
        var hits = new List<RayHit>();
        foreach (var collider in World.Current.System<ColliderList>().Colliders)
        {
            if (Meets(collider, ray, layers, length, out var distance)) hits.Add(new RayHit(collider, ray.PointAt(distance), distance));
        }
        // The sort isn't stable: hits at equal distance may come in either order.
        hits.Sort(NearestFirst);
        return hits;
    }

    private static bool Meets(BoxCollider collider, in Ray ray, int layers, float length, out float distance)
    {
        distance = 0;
        // Layer 3 needs bit 8 in the mask. This cheap test comes first and spares other layers the
        // matrix inversion.
        return (layers & (1 << collider.Object.ObjectLayer)) != 0 && collider.IsHit(ray, out distance) && distance <= length;
    }
}
