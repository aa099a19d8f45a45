using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>
/// A class's members as animatable values, by name. A property goes before a field of the same name, for its
/// setter knows what else has to change.
/// </summary>
internal static class MemberTable
{
    private static readonly ConcurrentDictionary<(Type, string), ValueAccess<Vector4>?> Numbers = new();
    private static readonly ConcurrentDictionary<(Type, string), ValueAccess<object?>?> References = new();

    public static ValueAccess<Vector4>? FindNumber(Type type, string name) =>
        Numbers.GetOrAdd((type, name), static key => Find(key.Item1, key.Item2) is { } member ? NumberKinds.Open(member) : null);

    public static ValueAccess<object?>? FindReference(Type type, string name) =>
        References.GetOrAdd((type, name), static key => Find(key.Item1, key.Item2) is { } member && !MemberCode.TypeOf(member).IsValueType
            ? new ValueAccess<object?>(MemberCode.Reader<object?>(member), MemberCode.Writer<object?>(member))
            : null);

    private static MemberInfo? Find(Type type, string name)
    {
        if (name.Length == 0) return null;
        var fields = FieldTable.Of(type);
        if (fields.Find(char.ToUpperInvariant(name[0]) + name[1..]) is { CanWrite: true } property) return property.Info;
        return fields.Find(name) is { CanWrite: true } field ? field.Info : null;
    }
}
