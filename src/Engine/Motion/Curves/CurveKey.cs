using System.Numerics;

namespace Engine;

/// <summary>A value that a curve has at a time, and how the curve gets there from the key before.</summary>
public readonly record struct CurveKey(float Time, Vector4 Value, Ease Ease = Ease.Linear)
{
    public CurveKey(float time, float value, Ease ease = Ease.Linear) : this(time, new Vector4(value, 0, 0, 0), ease) { }
}
