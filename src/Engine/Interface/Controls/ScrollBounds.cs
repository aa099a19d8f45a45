using System.Numerics;

namespace Engine;

/// <summary>The bounds of the viewport and the content, in the viewport's space.</summary>
internal readonly record struct ScrollBounds(Vector2 ViewMin, Vector2 ViewMax, Vector2 Min, Vector2 Max, bool Horizontal, bool Vertical)
{
    private const float Tolerance = 0.001f;

    /// <summary>The offset that brings overscrolled content back; zero while it covers the viewport.</summary>
    public Vector2 WayBack(Vector2 moved)
    {
        var (fromMin, fromMax) = (ViewMin - Min - moved, ViewMax - Max - moved);
        var back = Vector2.Zero;
        if (Horizontal) back.X = fromMin.X < -Tolerance ? fromMin.X : fromMax.X > Tolerance ? fromMax.X : 0;
        if (Vertical) back.Y = fromMax.Y > Tolerance ? fromMax.Y : fromMin.Y < -Tolerance ? fromMin.Y : 0;
        return back;
    }

    /// <summary>From 0 to 1; content that fits is at 0 unless it is being pulled.</summary>
    public float Position(int axis)
    {
        var hidden = Hidden(axis);
        if (hidden > Tolerance) return (ViewMin[axis] - Min[axis]) / hidden;
        return ViewMin[axis] > Min[axis] + Tolerance ? 1 : 0;
    }

    public float WayTo(int axis, float position) => ViewMin[axis] - (position * Hidden(axis)) - Min[axis];

    private float Hidden(int axis) => Max[axis] - Min[axis] - (ViewMax[axis] - ViewMin[axis]);
}
