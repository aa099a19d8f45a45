/*
 * Converts attribute text into typed values through a table of readers keyed by exact type, with
 * general rules behind it for nullables, enums, primitives and lists. Read tries the table first,
 * so a registered reader overrides the general rule for its type, and it calls itself for the
 * inner type of a nullable and for list items. Knows walks the same cases from the type alone,
 * without any text. Text that doesn't fit leaves as an exception of the reader or parser.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Turns the text of an attribute into a value of a member's type. Lists are separated by blanks, or by ";" where parts hold blanks.</summary>
public sealed class TextValues
{
    private readonly Dictionary<Type, Func<string, object?>> readers = new()
    {
        [typeof(string)] = text => text,
        [typeof(bool)] = text => bool.Parse(text),
        [typeof(Vector2)] = text => Numbers(text, 2) is var n ? new Vector2(n[0], n[1]) : default,
        [typeof(Vector3)] = text => Numbers(text, 3) is var n ? new Vector3(n[0], n[1], n[2]) : default,
        [typeof(Vector4)] = text => Numbers(text, 4) is var n ? new Vector4(n[0], n[1], n[2], n[3]) : default,
        [typeof(Padding)] = text => Padding.Parse(text),
        [typeof(FloatRange)] = text => FloatRange.Parse(text),
        [typeof(ParticleBurst)] = text => ParticleBurst.Parse(text),
        [typeof(Curve)] = text => Curve.Parse(text),
        [typeof(Look)] = text => Look.Find(text) ?? throw new FormatException($"there is no look {text}"),
        [typeof(Material)] = text => MaterialLibrary.Current.Get(text),
        [typeof(TimeSpan)] = text => TimeSpan.FromSeconds(double.Parse(text, CultureInfo.InvariantCulture)),
    };

    /// <summary>Teaches a type: how its text is read. An exception of the reader becomes a fault of the template.</summary>
    public void Add<T>(Func<string, T> read) => readers[typeof(T)] = text => read(text);

    public void Add(Type type, Func<string, object?> read) => readers[type] = read;

    /// <summary>
    /// Recurses as Read does: List&lt;float?&gt; is known because float? is, and that because float
    /// is primitive.
    /// </summary>
    public bool Knows(Type type) =>
        readers.ContainsKey(type) || type.IsEnum || type.IsPrimitive || type == typeof(decimal)
        || Nullable.GetUnderlyingType(type) is { } inner && Knows(inner)
        || ItemType(type) is { } item && Knows(item);

    public object? Read(Type type, string text)
    {
        if (readers.TryGetValue(type, out var read)) return read(text);
        // Only a nullable turns empty text into null; other types pass it on to their reader or
        // parser.
        if (Nullable.GetUnderlyingType(type) is { } inner) return text.Length == 0 ? null : Read(inner, text);
        if (type.IsEnum) return ReadEnum(type, text);
        // The runtime doesn't count decimal as primitive, so it is named. The invariant culture
        // makes "1.5" read alike on every device.
        if (type.IsPrimitive || type == typeof(decimal)) return Convert.ChangeType(text.Trim(), type, CultureInfo.InvariantCulture);
        if (ItemType(type) is { } item) return ReadList(type, item, text);
        throw new FormatException($"no text stands for a {type.Name}");
    }

    public static float[] Numbers(string text, int count)
    {
        // Blanks and commas both separate and runs of them collapse, so "1, 2" gives two numbers,
        // but so does "1,5".
        var parts = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length != count) throw new FormatException($"\"{text}\" has {parts.Length} numbers instead of {count}");
        return Array.ConvertAll(parts, part => float.Parse(part, CultureInfo.InvariantCulture));
    }

    /// <summary>The type of the items of an array or a list, else null.</summary>
    public static Type? ItemType(Type type)
    {
        if (type.IsArray) return type.GetElementType();
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;
    }

    private static object ReadEnum(Type type, string text)
    {
        // TryParse wants commas between names, so "Left Top" becomes "Left,Top". It also accepts
        // bare numbers, which IsDefined refuses when no member has them; flags skip that check
        // because a combination need not be a named member.
        if (Enum.TryParse(type, text.Replace(' ', ','), ignoreCase: true, out var value)
            && (Enum.IsDefined(type, value) || type.IsDefined(typeof(FlagsAttribute), false))) return value;
        throw new FormatException($"\"{text}\" is no {type.Name}; there are {string.Join(", ", Enum.GetNames(type))}");
    }

    private object ReadList(Type type, Type item, string text)
    {
        // One ";" decides for the whole text: "1 2;3 4" gives two parts that each keep their
        // blank. Empty parts stay there, so "a;" has two items, while splitting at blanks drops
        // them and empty text gives an empty list.
        var parts = text.Contains(';') ? text.Split(';', StringSplitOptions.TrimEntries) : text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var list = type.IsArray ? Array.CreateInstance(item, parts.Length) : (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < parts.Length; i++)
        {
            var value = Read(item, parts[i]);
            // An array has a fixed length and would throw on Add, so its slots are filled by
            // index.
            if (type.IsArray) list[i] = value;
            else list.Add(value);
        }
        return list;
    }
}
