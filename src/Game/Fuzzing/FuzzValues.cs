/*
 * Builds random messages by reflection over their ProtoBuf members. Learn walks a record with
 * ContentsOf, and Keep stores its values by type and member name. Make creates a value of a given
 * type: it takes a stored one through Recall, or makes a new one, whose members or items Fill gets
 * from Make again. The random choices go through Below, so a seed repeats them as long as the
 * order of draws stays the same. Stored values belong to one instance, while the member cache is
 * shared by all.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using ProtoBuf;

namespace ZarnGame.Game;

/// <summary>
/// Makes up messages. Purely random ones would all fail the first check, so most values are taken from what the server has sent: real keys, ids and
/// whole records, beside the odd and the extreme.
/// </summary>
internal sealed class FuzzValues
{
    /// <summary>
    /// Counts nested members, not list items. At this depth Fill leaves a record as its constructor
    /// made it, which ends types that contain themselves.
    /// </summary>
    private const int MaxDepth = 3;
    /// <summary>
    /// The limit for each pair of type and member name, not for the whole store.
    /// </summary>
    private const int MostKept = 64;

    /// <summary>
    /// Static and concurrent, because runs on several threads share it.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, MemberInfo[]> Members = new();
    private static readonly long[] OddNumbers = [-1, -2, -100, 100, 1000, 429_496_730, int.MaxValue, int.MinValue, long.MaxValue];
    private static readonly string[] OddTexts = ["", " ", "0", "-1", "../../x", "<b>{0}</b>{", "'; --", "字\0\ud83c\udfb2", new('x', 5000)];

    /// <summary>Values seen in answers, by their type and by their type and member name.</summary>
    private readonly Dictionary<(Type Type, string Name), List<object>> seen = [];
    /// <summary>
    /// An index into the values above, which Keep extends together with them. Each name listed here
    /// has at least one value, so Recall never picks from an empty list.
    /// </summary>
    private readonly Dictionary<Type, List<string>> namesByType = [];

    /// <summary>
    /// Gives 0 to count - 1, which Pick relies on for its index.
    /// </summary>
    public static int Below(int count) => RandomGenerator.nextInt(0, count);

    public static T Pick<T>(IReadOnlyList<T> items) => items[Below(items.Count)];

    /// <summary>The record, and every record, collection and value in it, each with the name of the member that holds it.</summary>
    public static IEnumerable<(object Value, string Name)> ContentsOf(object? value, string name = "")
    {
        if (value is null) yield break;
        yield return (value, name);
        // Byte arrays come first because they are lists too, and would otherwise fall apart into
        // single bytes. Items take the name of the member that holds their collection. Texts and
        // numbers have no ProtoBuf members, so they end the walk.
        var parts = value switch
        {
            byte[] => [],
            IDictionary map => map.Keys.Cast<object?>().Concat(map.Values.Cast<object?>()).Select(item => (item, name)),
            IList list => list.Cast<object?>().Select(item => (item, name)),
            _ => MembersOf(value.GetType()).Select(member => (Read(member, value), member.Name)),
        };
        foreach (var (part, holder) in parts)
        {
            foreach (var inner in ContentsOf(part, holder)) yield return inner;
        }
    }

    /// <summary>Remembers some of the values in a record and in all that it holds.</summary>
    public void Learn(object? record)
    {
        foreach (var (value, name) in ContentsOf(record))
        {
            // Collections aren't kept themselves, but their items arrive here one by one. A byte
            // array counts as a single value.
            if (value is byte[] or not (IDictionary or IList)) Keep(value, name);
        }
    }

    /// <summary>
    /// The order of the checks matters, as each relies on the earlier ones having returned. At
    /// depth 0 the result is neither left out nor recalled, so a message is newly made. Null also
    /// stands for a type that can't be created.
    /// </summary>
    public object? Make(Type type, string name = "", int depth = 0)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (depth > 0 && !type.IsValueType && Below(12) == 0) return null;
        // Two of three values come from the store where it has that type. The object is the stored
        // one and not a copy, so changing it would change the store.
        if (depth > 0 && Below(3) > 0 && Recall(type, name) is { } known) return known;
        if (type == typeof(string)) return Below(2) == 0 ? Pick(OddTexts) : $"Name{Below(100)}";
        if (type == typeof(bool)) return Below(2) == 0;
        if (type == typeof(DateTime)) return Pick([DateTime.MinValue, DateTime.MaxValue, TestServer.DefaultStart]);
        // One in eight enums gets a number that may have no name in it.
        if (type.IsEnum) return Below(8) == 0 ? Enum.ToObject(type, Pick(OddNumbers)) : Pick([.. Enum.GetValues(type).Cast<object>()]);
        if (type.IsPrimitive) return MakeNumber(type);
        // Arrays of value types get up to three default elements; others stay empty, so that they
        // hold no nulls.
        if (type.IsArray) return Array.CreateInstanceFromArrayType(type, type.GetElementType()!.IsValueType ? Below(4) : 0);
        // An abstract base has to become one of its known subtypes, and a concrete one does so
        // three times in four. The depth stays the same, since this is still the same value.
        if (type.GetCustomAttributes<ProtoIncludeAttribute>(inherit: false).ToList() is { Count: > 0 } kinds && (type.IsAbstract || Below(4) > 0))
            return Make(Pick(kinds).KnownType!, name, depth);
        if (type.IsAbstract || type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is null) return null;
        return Fill(Activator.CreateInstance(type, nonPublic: true)!, name, depth);
    }

    /// <summary>A request that names this text wherever it can, with all its switches on; <c>null</c> if it has no place for a text.</summary>
    public RequestBase? MakeAbout(Type type, string text)
    {
        var request = (RequestBase)Make(type)!;
        var hasText = false;
        // Sets only the request's own fields. Nested records and properties keep what Make gave
        // them.
        foreach (var field in MembersOf(type).OfType<FieldInfo>())
        {
            if (field.FieldType == typeof(bool)) field.SetValue(request, true);
            if (field.FieldType != typeof(string)) continue;
            field.SetValue(request, text);
            hasText = true;
        }
        return hasText ? request : null;
    }

    private static object MakeNumber(Type type)
    {
        // One number in four is odd; the rest are small, from 0 to 3 or from 0 to 11, to hit real
        // indexes and counts.
        var number = Below(4) == 0 ? Pick(OddNumbers) : Below(Below(2) == 0 ? 4 : 12);
        if (type == typeof(float)) return Below(10) == 0 ? float.NaN : number;
        if (type == typeof(double)) return Below(10) == 0 ? double.NaN : number;
        if (type == typeof(long)) return number;
        // The mask keeps 0 to 127, which fits even the smallest type: 1000 becomes 104 and -1
        // becomes 127.
        return type == typeof(int) ? (int)number : Convert.ChangeType(number & sbyte.MaxValue, type);
    }

    /// <summary>
    /// Reflection promises no order of members, so they are sorted by name. Otherwise the same seed
    /// could fill them with other values.
    /// </summary>
    private static MemberInfo[] MembersOf(Type type) => Members.GetOrAdd(type, static type =>
        [.. type.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static member => member.IsDefined(typeof(ProtoMemberAttribute))).OrderBy(static member => member.Name, StringComparer.Ordinal)]);

    private static object? Read(MemberInfo member, object owner) => member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    private object Fill(object value, string name, int depth)
    {
        // The last type argument is a list's item or a dictionary's value, and the first is a
        // dictionary's key.
        var of = value.GetType().GenericTypeArguments;
        if (value is IDictionary or IList && of.Length > 0)
        {
            // Two of three collections get one attempt at an item, the others 0 to 9. Nulls are
            // skipped and equal keys overwrite each other, so fewer may result.
            for (var left = Below(3) == 0 ? Below(10) : 1; left > 0; left--)
            {
                if (Make(of[^1], name, depth) is not { } item) continue;
                if (value is IList list) list.Add(item);
                else if (Make(of[0], name, depth) is { } key) ((IDictionary)value)[key] = item;
            }
        }
        else if (depth < MaxDepth)
        {
            foreach (var member in MembersOf(value.GetType()))
            {
                // A field may be set to null, but a property keeps its own value when nothing was
                // made for it.
                if (member is FieldInfo field) field.SetValue(value, Make(field.FieldType, field.Name, depth + 1));
                else if (member is PropertyInfo { CanWrite: true } own && Make(own.PropertyType, own.Name, depth + 1) is { } made) own.SetValue(value, made);
            }
        }
        return value;
    }

    private void Keep(object value, string name)
    {
        // This is the value's actual type, so a subtype's record isn't found when its base type is
        // asked for.
        var type = value.GetType();
        if (!seen.TryGetValue((type, name), out var values))
        {
            seen[(type, name)] = values = [];
            if (!namesByType.TryAdd(type, [name])) namesByType[type].Add(name);
        }
        if (values.Contains(value)) return;
        // Once 64 different values are stored, a new one replaces a random one, so later records
        // still get in.
        if (values.Count < MostKept) values.Add(value);
        else values[Below(MostKept)] = value;
    }

    /// <summary>Prefers the values of members whose names begin alike: a request's "chestKey" gets the keys of "chestTable".</summary>
    private object? Recall(Type type, string name)
    {
        if (!namesByType.TryGetValue(type, out var names)) return null;
        // Looks for the first four letters anywhere in the other names, ignoring case: "chestKey"
        // searches for "ches" and finds "chestTable". Matches are used three times in four, and
        // otherwise any name of that type will do.
        var alike = names.FindAll(other => other.Contains(name[..Math.Min(4, name.Length)], StringComparison.OrdinalIgnoreCase));
        return Pick(seen[(type, Pick(alike.Count > 0 && Below(4) > 0 ? alike : names))]);
    }
}
