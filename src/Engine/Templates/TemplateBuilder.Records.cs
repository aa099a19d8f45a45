/*
 * Fills members whose value is written as nested elements: lists, arrays, maps and records.
 * BuildValue finds the component that has the member and queues the reading in references. When
 * that runs, ReadValue chooses by type and calls itself through the items and ReadRecord, down to
 * ReadText for plain values and references. Problems end up in faults, and the innermost Guard
 * around a value sets how much is lost with it.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>
/// Values that no attribute can say, such as a list of records:
/// <code>
/// &lt;Value of="cuts"&gt;
///   &lt;Item name="Fire" seconds="0.5" picture="icon"/&gt;
///   &lt;Item is="LongCut" name="Storm"&gt;&lt;Value of="steps"&gt;&lt;Item value="3"/&gt;&lt;/Value&gt;&lt;/Item&gt;
/// &lt;/Value&gt;
/// </code>
/// The items of a map have a key, too.
/// </summary>
internal sealed partial class TemplateBuilder
{
    private const string Record = "Value";
    private const string Item = "Item";

    private void BuildValue(Usage usage, IEnumerable<Component> owners)
    {
        var name = usage.Attributes().GetValueOrDefault("of").Text ?? "";
        foreach (var component in owners)
        {
            // The first component with a settable member of this name takes the value; later ones
            // aren't looked at.
            if (FieldTable.Of(component.GetType()).Find(name) is not { CanWrite: true } member) continue;
            MarkFilled(component, member);
            // It may refer to objects that come later.
            references.Add(() => Guard(name, usage.Node, () => member.Set(component, ReadValue(member.Type, usage, component))));
            return;
        }
        faults.Add(usage.Node.Fault(name == "" ? $"{Record} needs of=\"a field\"" : $"nothing here has a field {name} that can be set"));
    }

    private object? ReadValue(Type type, Usage usage, Component around)
    {
        var attributes = usage.Attributes();
        // Goes before the type is looked at, so even a list can be given as text; its Item
        // children are then not read.
        if (attributes.TryGetValue("value", out var text)) return ReadText(type, text.Text, around);
        if (TextValues.ItemType(type) is { } item)
        {
            // Read into a list first, because an array needs its length beforehand. ItemsOf
            // reports faults while it runs, so going through it twice would report them twice.
            var items = ItemsOf(usage).Select(inner => ReadValue(item, inner, around)).ToList();
            var list = type.IsArray ? Array.CreateInstance(item, items.Count) : (IList)Activator.CreateInstance(type)!;
            for (var i = 0; i < items.Count; i++)
            {
                if (type.IsArray) list[i] = items[i];
                else list.Add(items[i]);
            }
            return list;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>))
        {
            var map = (IDictionary)Activator.CreateInstance(type)!;
            foreach (var inner in ItemsOf(usage))
            {
                var key = inner.Attributes().GetValueOrDefault("key").Text ?? throw new FormatException($"an {Item} of a map needs key=\"...\"");
                // A key that occurs twice makes Add throw. Guard reports it, and the member keeps
                // its former value, as Set is never reached.
                map.Add(ReadText(type.GetGenericArguments()[0], key, around)!, ReadValue(type.GetGenericArguments()[1], inner, around));
            }
            return map;
        }
        if (!type.IsDefined(typeof(TemplateRecordAttribute))) throw new FormatException($"an {Item} that is a {type.Name} needs value=\"...\"");
        return ReadRecord(type, attributes, usage, around);
    }

    private object ReadRecord(Type type, Dictionary<string, GivenText> attributes, Usage usage, Component around)
    {
        // Taken out of the attributes so that the loop below doesn't treat it as a member. The
        // named type must fit the declared one.
        if (attributes.Remove("is", out var name))
        {
            type = library.FindRecord(name.Text) is { } derived && type.IsAssignableFrom(derived)
                ? derived
                : throw new FormatException($"{name.Text} is no {type.Name}");
        }
        // Held as an object, so for a struct each Set changes the same boxed value, which is then
        // returned.
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        var members = FieldTable.Of(type);
        foreach (var (attribute, text) in attributes)
        {
            // Members are looked up first, so a record with a field named key gets the attribute;
            // otherwise "key" and "of" are passed over, as they serve the element around it.
            if (members.Find(attribute) is { CanWrite: true } member)
                Guard(attribute, text.Origin, () => member.Set(record, ReadText(member.Type, text.Text, around)));
            else if (attribute is not ("key" or "of")) faults.Add(text.Origin.Fault($"{type.Name} has no {attribute}"));
        }
        // Children come after the attributes, so a nested Value wins over an attribute for the
        // same member.
        foreach (var child in usage.Node.Children)
        {
            var inner = usage.Inner(child);
            var of = inner.Attributes().GetValueOrDefault("of").Text ?? "";
            if (child.Name == Record && members.Find(of) is { CanWrite: true } member)
                Guard(of, child, () => member.Set(record, ReadValue(member.Type, inner, around)));
            else faults.Add(child.Fault($"{type.Name} has no {child.Name} {of}".TrimEnd()));
        }
        return record;
    }

    /// <summary>
    /// Tries a plain value, then one reference, then a list of references separated by spaces. For
    /// such a list, text without any names gives null, not an empty list.
    /// </summary>
    private object? ReadText(Type type, string text, Component around)
    {
        if (library.Values.Knows(type)) return library.Values.Read(type, text);
        if (IsReference(type)) return Refer(type, around, text);
        if (TextValues.ItemType(type) is not { } item || !IsReference(item)) throw new FormatException($"no text stands for a {type.Name}");
        object? list = null;
        foreach (var name in text.Split(' ', StringSplitOptions.RemoveEmptyEntries)) list = Append(list, type, item, Refer(item, around, name));
        return list;
    }

    private IEnumerable<Usage> ItemsOf(Usage usage)
    {
        foreach (var child in usage.Node.Children)
        {
            if (child.Name == Item) yield return usage.Inner(child);
            else faults.Add(child.Fault($"here stands an {Item}, not a {child.Name}"));
        }
    }

    /// <summary>What can't be read is a fault of the template; the rest is built all the same.</summary>
    private void Guard(string what, TemplateNode node, Action action)
    {
        try
        {
            action();
        }
        catch (Exception fault) when (
            fault is FormatException or OverflowException or ArgumentException or InvalidCastException or MissingMethodException or TargetInvocationException)
        {
            // Reflection wraps what a setter throws, so the inner message is the one that tells
            // the cause.
            faults.Add(node.Fault($"{what}: {(fault.InnerException ?? fault).Message}"));
        }
    }
}
