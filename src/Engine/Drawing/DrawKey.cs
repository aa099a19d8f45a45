using SkiaSharp;

namespace Engine;

/// <summary>A hash of everything a picture was drawn from: equal keys mean equal pictures.</summary>
internal struct DrawKey()
{
    private ulong hash = 0xCBF29CE484222325;

    public readonly ulong Value => hash;

    public void Add(ulong value)
    {
        hash = (hash ^ value) * 0x9E3779B97F4A7C15;
        hash ^= hash >> 29;
    }

    public void Add(long value) => Add((ulong)value);

    public void Add(float first, float second) =>
        Add(BitConverter.SingleToUInt32Bits(first) | ((ulong)BitConverter.SingleToUInt32Bits(second) << 32));

    public void Add(in SKMatrix matrix)
    {
        Add(matrix.ScaleX, matrix.SkewX);
        Add(matrix.TransX, matrix.SkewY);
        Add(matrix.ScaleY, matrix.TransY);
        Add(matrix.Persp0, matrix.Persp1);
        Add(matrix.Persp2, 0);
    }

    /// <summary>Adds the rotation, scale and perspective of a transform, but not its position.</summary>
    public void AddAngles(in System.Numerics.Matrix4x4 world, in SKMatrix plane)
    {
        Add(world.M11, world.M12);
        Add(world.M13, world.M21);
        Add(world.M22, world.M23);
        Add(world.M31, world.M32);
        Add(world.M33, plane.ScaleX);
        Add(plane.SkewX, plane.SkewY);
        Add(plane.ScaleY, 0);
    }

    public void Add(SKRect rect)
    {
        Add(rect.Left, rect.Top);
        Add(rect.Right, rect.Bottom);
    }
}
