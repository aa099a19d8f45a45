/*
 * Turns a member into a value that curves and tweens can drive as a Vector4. Open chooses a pair
 * of conversions by the member's type, and Access joins them to the reader and writer that
 * MemberCode compiles. The colour conversions also serve property overrides and colour tweens.
 */
using System.Numerics;
using System.Reflection;
using SkiaSharp;

namespace Engine;

/// <summary>The types that a curve can drive, and how each of them is written as up to four numbers.</summary>
internal static class NumberKinds
{
    /// <summary>Null for a member of another type.</summary>
    public static ValueAccess<Vector4>? Open(MemberInfo member)
    {
        var type = MemberCode.TypeOf(member);
        // An enum has the same form on the IL stack as its underlying type, so the delegates need
        // no conversion. One based on a type not listed below, such as short, gives null.
        if (type.IsEnum) type = Enum.GetUnderlyingType(type);
        if (type == typeof(float)) return Access(member, 1, static (float v) => One(v), static n => n.X);
        if (type == typeof(double)) return Access(member, 1, static (double v) => One((float)v), static n => n.X);
        // Halves round to the even number: 2.5 gives 2 and 3.5 gives 4.
        if (type == typeof(int)) return Access(member, 1, static (int v) => One(v), static n => (int)MathF.Round(n.X));
        if (type == typeof(long)) return Access(member, 1, static (long v) => One(v), static n => (long)MathF.Round(n.X));
        // Clamped before the cast, so that an overshooting ease stops at the limit: 300 gives 255.
        if (type == typeof(byte)) return Access(member, 1, static (byte v) => One(v), static n => (byte)Math.Clamp(MathF.Round(n.X), 0, 255));
        if (type == typeof(bool)) return Access(member, 1, static (bool v) => One(v ? 1 : 0), static n => n.X >= 0.5f);
        if (type == typeof(Vector2)) return Access(member, 2, static (Vector2 v) => new Vector4(v, 0, 0), static n => n.AsVector2());
        if (type == typeof(Vector3)) return Access(member, 3, static (Vector3 v) => new Vector4(v, 0), static n => n.AsVector3());
        if (type == typeof(Vector4)) return Access(member, 4, static (Vector4 v) => v, static n => n);
        if (type == typeof(SKColor)) return Access<SKColor>(member, 4, FromColor, ToColor) with { Scales = true };
        return null;
    }

    public static Vector4 FromColor(SKColor color) => new Vector4(color.Red, color.Green, color.Blue, color.Alpha) / 255;

    public static SKColor ToColor(Vector4 numbers)
    {
        // The cast to byte truncates, so the added half makes it round: 0.5 becomes 127.5, then
        // 128. Full strength becomes 255.5 and still ends as 255.
        var scaled = Vector4.Clamp(numbers, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return new SKColor((byte)scaled.X, (byte)scaled.Y, (byte)scaled.Z, (byte)scaled.W);
    }

    private static Vector4 One(float number) => new(number, 0, 0, 0);

    private static ValueAccess<Vector4> Access<T>(MemberInfo member, int width, Func<T, Vector4> toNumbers, Func<Vector4, T> fromNumbers)
    {
        // Compiled once, here; the lambdas below only call the finished delegates.
        var read = MemberCode.Reader<T>(member);
        var write = MemberCode.Writer<T>(member);
        return new ValueAccess<Vector4>(target => toNumbers(read(target)), (target, numbers) => write(target, fromNumbers(numbers)), width);
    }
}
