using System.Numerics;

namespace Engine;

/// <summary>One live particle, in the plane of its system's object: x right, y up.</summary>
public struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;

    /// <summary>Seconds since it came.</summary>
    public float Age;

    /// <summary>Seconds it has in all.</summary>
    public float Life;

    /// <summary>Its width before the size over life is applied.</summary>
    public float Size;

    /// <summary>Degrees.</summary>
    public float Angle;

    /// <summary>Degrees per second.</summary>
    public float Spin;

    public readonly float Remaining => Life - Age;
}
