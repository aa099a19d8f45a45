using System.Numerics;

namespace Engine;

/// <summary>
/// Lets a cube fall, bounce and tumble on a ground at height 0, and comes to rest flat on a face. It weighs 1, has the size of its
/// <see cref="BoxCollider"/> and meets nothing but the ground.
/// </summary>
public sealed class RigidBody : Component
{
    private const int SubSteps = 8;
    private const int Passes = 4;

    /// <summary>Slower impacts don't bounce, or the cube would never stop trembling.</summary>
    private const float SoftImpact = 6;
    private const float RestSpeed = 0.6f;

    /// <summary>The cosine of the largest tilt at which a slow cube counts as lying on a face.</summary>
    private const float Flat = 0.999f;

    [NotCopied] private bool isAsleep;

    public float Gravity { get; set; } = 160;

    /// <summary>The share of an impact's speed that comes back.</summary>
    public float Bounce { get; set; } = 0.4f;

    public float Friction { get; set; } = 0.6f;

    /// <summary>A frozen body keeps its place whatever pushes it.</summary>
    public bool IsFrozen { get; set; }

    [field: NotCopied] public Vector3 Velocity { get; private set; }

    /// <summary>Radians a second about this axis of the world.</summary>
    [field: NotCopied] public Vector3 AngularVelocity { get; private set; }

    private float Half => (GetComponent<BoxCollider>() is { Size: { } size } ? size.X : 1) / 2;

    private float Inertia => 2 * Half * Half / 3;

    public void AddImpulse(Vector3 impulse)
    {
        Velocity = Velocity + impulse;
        isAsleep = false;
    }

    public void AddTorqueImpulse(Vector3 impulse)
    {
        AngularVelocity = AngularVelocity + impulse / Inertia;
        isAsleep = false;
    }

    protected internal override void OnFixedStep()
    {
        if (IsFrozen)
        {
            Velocity = Vector3.Zero;
            AngularVelocity = Vector3.Zero;
        }
        if (IsFrozen || isAsleep) return;

        var (place, turn, half) = (Transform.Position, Transform.Rotation, Half);
        var seconds = Object.World.Clock.FrameTime / SubSteps;
        for (var step = 0; step < SubSteps; step++)
        {
            Velocity -= Vector3.UnitY * (Gravity * seconds);
            place.Y += MeetGround(place, turn, half);
            place += Velocity * seconds;
            turn = Quaternion.Normalize(turn + new Quaternion(AngularVelocity * (seconds / 2), 0) * turn);
        }

        var up = UpperAxis(turn);
        if (up.Y > Flat && place.Y < half * 1.05f && Velocity.Length() < RestSpeed && AngularVelocity.Length() * half < RestSpeed)
        {
            turn = Quaternion.Normalize(new Quaternion(Vector3.Cross(up, Vector3.UnitY), 1 + up.Y) * turn);
            place.Y = half;
            Velocity = Vector3.Zero;
            AngularVelocity = Vector3.Zero;
            isAsleep = true;
        }

        Transform.Position = place;
        Transform.Rotation = turn;
    }

    /// <summary>Of the cube's six outward axes, the one that points up most.</summary>
    private static Vector3 UpperAxis(Quaternion turn)
    {
        var best = Vector3.Zero;
        foreach (var local in (ReadOnlySpan<Vector3>)[Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ])
        {
            var axis = Vector3.Transform(local, turn);
            if (Math.Abs(axis.Y) > best.Y) best = axis * Math.Sign(axis.Y);
        }

        return best;
    }

    /// <summary>Pushes back each corner that moves into the ground.</summary>
    /// <returns>How deep the lowest corner is in it.</returns>
    private float MeetGround(Vector3 place, Quaternion turn, float half)
    {
        var (depth, inertia) = (0f, Inertia);
        for (var i = 0; i < 8 * Passes; i++)
        {
            var arm = Vector3.Transform(new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i & 4) / 2 - 1) * half, turn);
            var height = place.Y + arm.Y;
            depth = Math.Max(depth, -height);
            var fall = -SpeedAt(arm).Y;
            if (height > half / 200 || fall <= 0) continue;

            var push = fall * (fall > SoftImpact ? 1 + Bounce : 1) * MassAlong(Vector3.UnitY, arm, inertia);
            Apply(Vector3.UnitY * push, arm, inertia);

            var slide = SpeedAt(arm) with { Y = 0 };
            if (slide.Length() is var speed and > 1e-5f)
                Apply(-slide / speed * Math.Min(Friction * push, speed * MassAlong(slide / speed, arm, inertia)), arm, inertia);
        }

        return depth;
    }

    private Vector3 SpeedAt(Vector3 arm) => Velocity + Vector3.Cross(AngularVelocity, arm);

    /// <summary>The impulse that changes a corner's speed in that direction by 1.</summary>
    private static float MassAlong(Vector3 direction, Vector3 arm, float inertia) => 1 / (1 + Vector3.Cross(arm, direction).LengthSquared() / inertia);

    private void Apply(Vector3 impulse, Vector3 arm, float inertia)
    {
        Velocity += impulse;
        AngularVelocity += Vector3.Cross(arm, impulse) / inertia;
    }
}
