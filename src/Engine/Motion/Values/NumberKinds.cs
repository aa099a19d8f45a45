using System.Numerics;
using System.Reflection;
using SkiaSharp;

namespace Engine;

/// <summary>The types that a curve can drive, and how each of them is written as up to four numbers.</summary>
internal static class NumberKinds
{
    private static readonly Dictionary<Type, Func<MemberInfo, ValueAccess<Vector4>>> Known = new()
    {
        [typeof(float)] = Kind(1, static (float v) => new Vector4(v, 0, 0, 0), static n => n.X),
        [typeof(double)] = Kind(1, static (double v) => new Vector4((float)v, 0, 0, 0), static n => n.X),
        [typeof(int)] = Kind(1, static (int v) => new Vector4(v, 0, 0, 0), static n => (int)MathF.Round(n.X)),
        [typeof(long)] = Kind(1, static (long v) => new Vector4(v, 0, 0, 0), static n => (long)MathF.Round(n.X)),
        [typeof(byte)] = Kind(1, static (byte v) => new Vector4(v, 0, 0, 0), static n => (byte)Math.Clamp(MathF.Round(n.X), 0, 255)),
        [typeof(bool)] = Kind(1, static (bool v) => new Vector4(v ? 1 : 0, 0, 0, 0), static n => n.X >= 0.5f),
        [typeof(Vector2)] = Kind(2, static (Vector2 v) => new Vector4(v, 0, 0), static n => new Vector2(n.X, n.Y)),
        [typeof(Vector3)] = Kind(3, static (Vector3 v) => new Vector4(v, 0), static n => new Vector3(n.X, n.Y, n.Z)),
        [typeof(Vector4)] = Kind(4, static (Vector4 v) => v, static n => n),
        [typeof(SKColor)] = Kind<SKColor>(4, FromColor, ToColor, scales: true),
    };

    public static ValueAccess<Vector4>? Open(MemberInfo member)
    {
        var type = MemberCode.TypeOf(member);
        if (type.IsEnum) type = Enum.GetUnderlyingType(type);
        return Known.TryGetValue(type, out var open) ? open(member) : null;
    }

    public static Vector4 FromColor(SKColor color) => new Vector4(color.Red, color.Green, color.Blue, color.Alpha) / 255;

    public static SKColor ToColor(Vector4 numbers)
    {
        var scaled = Vector4.Clamp(numbers, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return new SKColor((byte)scaled.X, (byte)scaled.Y, (byte)scaled.Z, (byte)scaled.W);
    }

    private static Func<MemberInfo, ValueAccess<Vector4>> Kind<T>(int width, Func<T, Vector4> toNumbers, Func<Vector4, T> fromNumbers, bool scales = false) => member =>
    {
        var read = MemberCode.Reader<T>(member);
        var write = MemberCode.Writer<T>(member);
        return new ValueAccess<Vector4>(target => toNumbers(read(target)), (target, numbers) => write(target, fromNumbers(numbers)), width, scales);
    };
}
