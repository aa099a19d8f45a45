using System.Collections.Concurrent;
using System.ComponentModel;
using System.Reflection;

namespace ZarnGame;

internal enum CopyHandling
{
    Clone,

    /// <summary>The copy refers to the same object.</summary>
    Share,

    /// <summary>The copy refers to nothing.</summary>
    Drop,

    /// <summary>A fresh object takes its place: the state of a lock must not be copied.</summary>
    MakeNew,
}

/// <summary>How objects of one type are copied. Worked out once per type.</summary>
internal sealed class CopyPlan
{
    private static readonly ConcurrentDictionary<Type, CopyPlan> Plans = new();

    public readonly CopyHandling Handling;

    /// <summary>Points the references inside a fresh clone at copies; null when it holds none.</summary>
    public readonly Action<object, CopyRun>? RedirectReferences;

    /// <summary>Puts the entries of a hash table in their places again; null when copying does not change any key's hash.</summary>
    public readonly Action<object>? Rehash;

    public static CopyPlan Of(Type type) => Plans.GetOrAdd(type, static type => new CopyPlan(type));

    private CopyPlan(Type type)
    {
        Handling = HandlingOf(type);
        // A row is shared where others refer to it, but copied when it is the object asked for.
        if (Handling != CopyHandling.Clone && !IsMarkedImmutable(type)) return;
        RedirectReferences = ReferenceRedirector.ForObject(type);
        Rehash = RehashOf(type);
    }

    /// <summary>Whether a value of this declared type can be taken over as it is.</summary>
    public static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string) ||
        (type.IsValueType && ReferenceRedirector.FieldsOf(type).All(field => IsPlain(field.FieldType)));

    private static CopyHandling HandlingOf(Type type)
    {
        if (typeof(Delegate).IsAssignableFrom(type)) return CopyHandling.Drop;
        if (type == typeof(Lock)) return CopyHandling.MakeNew;
        var isShared = type == typeof(string) || typeof(MemberInfo).IsAssignableFrom(type) ||
            IsComparer(type) || IsMarkedImmutable(type);
        return isShared ? CopyHandling.Share : CopyHandling.Clone;
    }

    private static bool IsMarkedImmutable(Type type) =>
        type.GetCustomAttribute<ImmutableObjectAttribute>(inherit: true) is { Immutable: true };

    private static bool IsComparer(Type type) => type.GetInterfaces().Any(i =>
        i.IsGenericType && i.GetGenericTypeDefinition() is var definition &&
        (definition == typeof(IEqualityComparer<>) || definition == typeof(IComparer<>)));

    private static Action<object>? RehashOf(Type type)
    {
        for (var t = type; t != null; t = t.BaseType)
        {
            if (!t.IsGenericType) continue;
            var definition = t.GetGenericTypeDefinition();
            if (definition != typeof(Dictionary<,>) && definition != typeof(HashSet<>) &&
                definition != typeof(ConcurrentDictionary<,>) && definition != typeof(OrderedDictionary<,>)) continue;
            var arguments = t.GetGenericArguments();
            if (IsPlain(arguments[0])) return null;
            var entry = definition == typeof(HashSet<>) ? arguments[0] : typeof(KeyValuePair<,>).MakeGenericType(arguments);
            return typeof(CopyPlan).GetMethod(nameof(AddAgain), BindingFlags.NonPublic | BindingFlags.Static)!
                .MakeGenericMethod(entry).CreateDelegate<Action<object>>();
        }
        return null;
    }

    private static void AddAgain<TEntry>(object table)
    {
        var collection = (ICollection<TEntry>)table;
        var entries = collection.ToArray();
        collection.Clear();
        foreach (var entry in entries) collection.Add(entry);
    }
}
