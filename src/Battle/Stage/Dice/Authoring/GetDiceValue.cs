using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Reads which face of a physical die is up once it has come to rest.</summary>
public class GetDiceValue : Component
{
    /// <summary>A die counts as rolling for this long, so that it isn't read before it has been thrown.</summary>
    private const float LeastSeconds = 0.5f;
    private const float RestSquared = 0.001f;

    /// <summary>The sine of 0.01 degrees.</summary>
    private const float MostTilt = 1.75e-4f;

    public float validMargin = 0.45f;

    /// <summary>The <see cref="DiceFace"/> that is up; 0 while none is.</summary>
    [NotCopied] public int value;

    [NotCopied] private bool isrolling = true;
    [NotCopied] private bool isOnfloor;
    [NotCopied] private float timePassed;

    /// <summary>Where a ray from above meets the die, as a direction in the die's own space.</summary>
    [NotCopied] private Vector3 localHitNormalized;

    public bool rolling =>
        isrolling = timePassed < LeastSeconds
            || (GetComponent<RigidBody>() is { } body && Math.Max(body.Velocity.LengthSquared(), body.AngularVelocity.LengthSquared()) >= RestSquared);

    /// <summary>Casts a ray on the die from above and remembers where it hits.</summary>
    public bool localHit
    {
        get
        {
            var reach = 10 * Transform.LocalScale.Length();
            foreach (var hit in Rays.All(new Ray(Transform.Position + Vector3.UnitY * reach, -Vector3.UnitY), length: reach))
            {
                if (hit.Object != Object) continue;
                localHitNormalized = Vector3.Normalize(Transform.InverseTransformPoint(hit.Point));
                return true;
            }

            return false;
        }
    }

    /// <summary>The outward axis of a side from 1 to 6; zero for any other.</summary>
    public static Vector3 HitVector(int side) => side is >= 1 and <= 6 ? ((DiceFace)side).Axis() : Vector3.Zero;

    public bool valid(float t, float v) => Math.Abs(t - v) < validMargin;

    /// <summary>Takes the side whose axis is nearest to the last hit.</summary>
    public void GetValue()
    {
        value = 0;
        var best = 1f;
        for (var side = 1; HitVector(side) is var axis && axis != Vector3.Zero; side++)
        {
            var hit = localHitNormalized;
            if (!valid(hit.X, axis.X) || !valid(hit.Y, axis.Y) || !valid(hit.Z, axis.Z)) continue;

            var distance = Vector3.Dot(Vector3.Abs(hit - axis), Vector3.One);
            if (distance < best)
            {
                value = side;
                best = distance;
            }
        }
    }

    protected override void OnFrame()
    {
        timePassed += Clock.FrameTime;
        if (!isrolling && isOnfloor && localHit) GetValue();
        isrolling = rolling;

        // By axes instead of Euler angles, which lose their precision when the die lies on its side.
        var up = Vector3.Abs(Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(Transform.Rotation)));
        isOnfloor = up.X + up.Y + up.Z - Math.Max(up.X, Math.Max(up.Y, up.Z)) < MostTilt;
    }
}
