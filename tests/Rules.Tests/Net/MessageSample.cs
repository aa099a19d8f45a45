/*
 * Fills message objects by reflection and turns object graphs into text, so that two of them can
 * be compared as strings. Create makes a value for a type and hands plain objects to Fill, which
 * calls Create again for the members marked with ProtoMember; depth ends this recursion. Describe
 * walks the same members through NumberedMembers and Read. The counter lives in the instance, so a
 * new sample repeats the same values for the same type.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using ProtoBuf;

namespace ZarnGame;

/// <summary>Builds messages in which every numbered member has a value of its own, and writes such objects out for comparison.</summary>
internal sealed class MessageSample
{
    /// <summary>Records nested deeper than this keep their starting values.</summary>
    private const int MaxDepth = 2;

    /// <summary>
    /// Rises with each call of Create, nested ones included, so neighbouring numbers and texts
    /// differ and a mix-up of two members shows in the description.
    /// </summary>
    private int counter;

    public static IEnumerable<MemberInfo> NumberedMembers(Type type) =>
        type.GetMembers(BindingFlags.Instance | BindingFlags.Public).Where(static member => member.IsDefined(typeof(ProtoMemberAttribute)));

    public static Type TypeOf(MemberInfo member) => (member as FieldInfo)?.FieldType ?? ((PropertyInfo)member).PropertyType;

    public static object? Read(MemberInfo member, object owner) => member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    /// <summary>
    /// Null and an empty collection both give "", since protobuf writes nothing for an empty
    /// collection and it may come back as null. The order of the arms matters: a string is also an
    /// IEnumerable, and so is a dictionary.
    /// </summary>
    public static string Describe(object? value) => value switch
    {
        null or ICollection { Count: 0 } => "",
        string text => text,
        IFormattable formattable => formattable.ToString(null, CultureInfo.InvariantCulture),
        bool flag => flag.ToString(),
        IDictionary map => string.Join(",", map.Keys.Cast<object>().Select(key => $"{Describe(key)}:{Describe(map[key])}")),
        IEnumerable list => $"[{string.Join(",", list.Cast<object>().Select(Describe))}]",
        _ => $"{value.GetType().Name}({string.Join(" ", NumberedMembers(value.GetType()).Select(member => $"{member.Name}={Describe(Read(member, value))}"))})",
    };

    public object Create(Type type, int depth = 0)
    {
        // A nullable member is unwrapped so that it gets a real value.
        type = Nullable.GetUnderlyingType(type) ?? type;
        counter++;
        if (type == typeof(string)) return $"字{counter}";
        if (type == typeof(bool)) return true;
        if (type == typeof(DateTime)) return new DateTime(2030, 1, 1).AddSeconds(counter);
        // Taking the highest number avoids zero, which might not be written at all.
        if (type.IsEnum) return Enum.GetValues(type).Cast<object>().MaxBy(Convert.ToInt64)!;
        // At counter 5 this is 6.25, or 6 for an int. The range 1.25 to 200.25 fits a byte and
        // never gives zero, and the fraction puts a decimal separator into play.
        if (type.IsPrimitive) return Convert.ChangeType(counter % 200 + 1.25, type);
        if (type == typeof(PlayerInputActionBase)) return new ConcedePIAction();
        if (type.IsArray)
        {
            var array = Array.CreateInstanceFromArrayType(type, 1);
            array.SetValue(Create(type.GetElementType()!, depth), 0);
            return array;
        }
        // An abstract type cannot be constructed, so a subtype named by ProtoInclude stands in for
        // it.
        if (type.IsAbstract) return Create(type.GetCustomAttributes<ProtoIncludeAttribute>().First().KnownType!, depth);
        if (type.Name.StartsWith("MorviaTuple")) return Activator.CreateInstance(type, [.. type.GenericTypeArguments.Select(item => Create(item, depth))])!;

        var value = Activator.CreateInstance(type, nonPublic: true)!;
        // Containers get one entry at unchanged depth. Other objects are filled at depths 0 and 1
        // and merely constructed at depth 2, which also stops types that contain themselves.
        if (value is IDictionary map) map.Add(Create(type.GenericTypeArguments[0], depth), Create(type.GenericTypeArguments[1], depth));
        else if (value is IList list) list.Add(Create(type.GenericTypeArguments[0], depth));
        else if (depth < MaxDepth) Fill(value, depth + 1);
        return value;
    }

    private void Fill(object value, int depth)
    {
        foreach (var member in NumberedMembers(value.GetType()))
        {
            if (member is FieldInfo field) field.SetValue(value, Create(field.FieldType, depth));
            else if (member is PropertyInfo { CanWrite: true } property) property.SetValue(value, Create(property.PropertyType, depth));
        }
    }
}
