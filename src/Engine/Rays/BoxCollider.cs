using System.Numerics;

namespace Engine;

/// <summary>A box that rays hit, turned and scaled with its object.</summary>
public class BoxCollider : Component
{
    public Vector3 Center { get; set; }

    /// <summary>Without a size, the box is that of the object's renderer, whatever it shows by then.</summary>
    public Vector3? Size { get; set; }

    private protected override void ActivityChanged()
    {
        var colliders = Object.World.System<ColliderList>().Colliders;
        if (IsActiveAndEnabled) colliders.Add(this);
        else colliders.Remove(this);
    }

    /// <summary>How far along the ray the box begins; a ray that starts inside passes out of it unnoticed.</summary>
    internal bool IsHit(in Ray ray, out float distance)
    {
        distance = 0;
        if (!Matrix4x4.Invert(Transform.LocalToWorld, out var toLocal)) return false;
        // Not normalised, so that the distance along it stays that of the world.
        var (from, way) = (Vector3.Transform(ray.Origin, toLocal), Vector3.TransformNormal(ray.Direction, toLocal));
        var (min, max) = LocalBox();
        var (enter, leave) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            if (MathF.Abs(way[axis]) < 1e-9f)
            {
                if (from[axis] < min[axis] || from[axis] > max[axis]) return false;
                continue;
            }
            var (a, b) = ((min[axis] - from[axis]) / way[axis], (max[axis] - from[axis]) / way[axis]);
            enter = Math.Max(enter, Math.Min(a, b));
            leave = Math.Min(leave, Math.Max(a, b));
        }
        distance = enter;
        return enter <= leave && enter >= 0;
    }

    private (Vector3 Min, Vector3 Max) LocalBox()
    {
        if (Size is { } size) return (Center - (size / 2), Center + (size / 2));
        if (Object.GetComponent<Renderer>() is not { } renderer) return (Center, Center);
        // Drawings count y downwards.
        var area = renderer.FlippedArea;
        return (Center + new Vector3(area.Left, -area.Bottom, 0), Center + new Vector3(area.Right, -area.Top, 0));
    }
}
