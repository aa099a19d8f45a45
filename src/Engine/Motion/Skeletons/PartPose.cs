using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>How far one part is from its rest: moved, turned, stretched, brought forward or hidden.</summary>
internal struct PartPose(bool active)
{
    public Vector2 Position;
    public float Rotation;
    public Vector2 Scale = Vector2.One;
    public float Order;
    public bool Active = active;

    /// <summary>Quantises the pose invisibly, so that repeated poses of a loop get equal keys despite rounding errors.</summary>
    public readonly void AddTo(ref DrawKey key)
    {
        key.Add(Step(Position.X), Step(Position.Y));
        key.Add(Step(Scale.X), Step(Scale.Y));
        key.Add(Step(Rotation), Active ? Order : float.NaN);

        // Adding 0 makes a positive zero of a negative one.
        static float Step(float value) => MathF.Round(value * 1024) + 0f;
    }

    /// <summary>From the part's plane to that of the part it hangs on, both with y down.</summary>
    public readonly SKMatrix MatrixAt(SkeletonPart part)
    {
        var (sin, cos) = MathF.SinCos(-Rotation * MathF.PI / 180);
        return new SKMatrix(
            cos * Scale.X, -sin * Scale.Y, part.X + Position.X,
            sin * Scale.X, cos * Scale.Y, -part.Y - Position.Y,
            0, 0, 1);
    }
}
