using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace ZarnGame;

/// <summary>
/// Finds where two object graphs that should hold the same differ. It reads every field there is, so a rule that
/// changes only one of two models shows up whatever it changed.
/// </summary>
public sealed class GraphDifference(params string[] ignoredFields)
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = [];

    private readonly HashSet<object> m_seen = new(ReferenceEqualityComparer.Instance);

    /// <returns>The first difference as a path and both values, or <c>null</c> if the graphs are equal.</returns>
    public static string? Find(object a, object b, params string[] ignoredFields) => new GraphDifference(ignoredFields).Compare("", a, b);

    private string? Compare(string path, object? a, object? b)
    {
        if (ReferenceEquals(a, b) || (a ?? b) is Delegate or Type or Lock) return null;
        if (a == null || b == null || a.GetType() != b.GetType()) return $"{path}: {a ?? "none"} / {b ?? "none"}";
        var type = a.GetType();
        if (type.IsPrimitive || type.IsEnum || a is string) return a.Equals(b) ? null : $"{path}: {a} / {b}";
        if (!type.IsValueType && !m_seen.Add(a)) return null;
        if (a is IEnumerable items && type.Namespace!.StartsWith("System", StringComparison.Ordinal)) return CompareItems(path, items, (IEnumerable)b);
        foreach (var field in FieldsOf(type))
            if (!ignoredFields.Contains(NameOf(field)) && Compare($"{path}.{field.Name}", field.GetValue(a), field.GetValue(b)) is { } difference)
                return difference;
        return null;
    }

    private string? CompareItems(string path, IEnumerable a, IEnumerable b)
    {
        List<object?> left = [.. a.Cast<object?>()], right = [.. b.Cast<object?>()];
        if (left.Count != right.Count) return $"{path}.Count: {left.Count} / {right.Count}";
        for (var i = 0; i < left.Count; i++)
            if (Compare($"{path}[{i}]", left[i], right[i]) is { } difference) return difference;
        return null;
    }

    /// <summary>The field of an automatic property goes by the property's name.</summary>
    private static string NameOf(FieldInfo field) => field.Name[0] == '<' ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    private static FieldInfo[] FieldsOf(Type type) => Fields.GetOrAdd(type, static type =>
    {
        var fields = new List<FieldInfo>();
        for (var level = type; level != null; level = level.BaseType)
            fields.AddRange(level.GetFields(
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return [.. fields];
    });
}
