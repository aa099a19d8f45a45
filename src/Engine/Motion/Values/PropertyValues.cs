/*
 * Gives access to a Visual's override properties by name, for clips and tweens. Of picks the
 * colour or number form from the name and keeps one access per name, shared by all visuals, since
 * the target comes in with each call. Both forms write through Write, which treats NaN as removal.
 */
using System.Collections.Concurrent;
using System.Numerics;

namespace Engine;

/// <summary>
/// A look's named properties as animatable values, set as the visual's own overrides. An unset property reads as NaN, and writing NaN removes the
/// override.
/// </summary>
internal static class PropertyValues
{
    private static readonly Vector4 Unset = new(float.NaN);

    private static readonly ConcurrentDictionary<string, ValueAccess<Vector4>> Known = new();

    /// <summary>
    /// The ending is case-sensitive: "_FlashColor" is read as a colour of width 4, "_FlashAmount"
    /// as a number of width 1.
    /// </summary>
    public static ValueAccess<Vector4> Of(string name) =>
        Known.GetOrAdd(name, static name => name.EndsWith("Color", StringComparison.Ordinal) ? Color(name) : Number(name));

    private static ValueAccess<Vector4> Number(string name) => new(
        o => ((Visual)o).Overrides is { } own && own.TryGetVector(name, out var value) ? value : Unset,
        (o, n) => Write((Visual)o, name, n, static (own, name, n) => own.SetVector(name, n)));

    private static ValueAccess<Vector4> Color(string name) => new(
        o => ((Visual)o).Overrides is { } own && own.TryGetColor(name, out var value) ? NumberKinds.FromColor(value) : Unset,
        (o, n) => Write((Visual)o, name, n, static (own, name, n) => own.SetColor(name, NumberKinds.ToColor(n))),
        4);

    private static void Write(Visual on, string name, Vector4 value, Action<MaterialProperties, string, Vector4> set)
    {
        // Only X decides. The overrides are created at the first real value, so clearing a visual
        // without any leaves it untouched.
        if (!float.IsNaN(value.X)) set(on.Overrides ??= new MaterialProperties(), name, value);
        else if (on.Overrides is { } own) own.Remove(name);
    }
}
