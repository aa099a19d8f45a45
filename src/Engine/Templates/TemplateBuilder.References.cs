namespace Engine;

/// <summary>What an element says about others: references by name, fields that it fills, methods that its events call.</summary>
internal sealed partial class TemplateBuilder
{
    private static bool IsReference(Type type) => typeof(EngineObject).IsAssignableFrom(type) || type.IsInterface;

    /// <summary>A reference names an object of this template, or else another template.</summary>
    private object Refer(Type type, Component component, string text)
    {
        // Take the nearest match, so that each use of a repeated piece refers to its own part.
        SceneObject? target = null;
        for (var around = component.Object; around is not null && target is null; around = around.Parent) target = FindByName(around, text);
        // A root that names itself means itself, also where its user has given it another name.
        if (target is null && component.GetType().Name == text) target = component.Object;
        if (target is null) target = library.Get(text);
        if (target is null) throw new FormatException($"nothing here is called {text}, nor is there such a template");
        return Fit(target, type) ?? throw new FormatException($"{text} has no {type.Name}");
    }

    private static SceneObject? FindByName(SceneObject from, string name)
    {
        if (from.Name == name) return from;
        foreach (var child in from.Transform.Children)
        {
            if (FindByName(child.Object, name) is { } found) return found;
        }
        return null;
    }

    private static object? Fit(SceneObject thing, Type wanted)
    {
        if (wanted == typeof(SceneObject)) return thing;
        return thing.GetComponent(wanted);
    }

    /// <summary>Puts the element into the field of that name of the nearest class around it that has one. A list collects.</summary>
    private void FillNamedField(SceneObject thing, string id, TemplateNode node)
    {
        for (var around = thing.Parent; around is not null; around = around.Parent)
        {
            foreach (var component in around.Components)
            {
                if (FieldTable.Of(component.GetType()).Find(id) is not { CanWrite: true } member) continue;
                var item = typeof(System.Collections.IList).IsAssignableFrom(member.Type) ? TextValues.ItemType(member.Type) : null;
                if (Fit(thing, item ?? member.Type) is not { } value) continue;
                MarkFilled(component, member);
                if (item is null) member.Set(component, value);
                else member.Set(component, Append(member.Get(component), member.Type, item, value));
                return;
            }
        }
        faults.Add(node.Fault($"no class around this element has a field {id} that it fits"));
    }

    private static object Append(object? list, Type type, Type item, object value)
    {
        if (type.IsArray)
        {
            var old = (Array?)list ?? Array.CreateInstance(item, 0);
            var longer = Array.CreateInstance(item, old.Length + 1);
            old.CopyTo(longer, 0);
            longer.SetValue(value, old.Length);
            return longer;
        }
        var items = (System.Collections.IList)(list ?? Activator.CreateInstance(type)!);
        items.Add(value);
        return items;
    }

    /// <summary>Binds "Method", "Method(constant)" or "Method($)", $ being the event's value, of the nearest class around.</summary>
    private void Bind(ITemplateEvent to, Component control, string text, TemplateNode node)
    {
        var open = text.IndexOf('(');
        var method = open < 0 ? text.Trim() : text[..open].Trim();
        var argument = open < 0 ? null : text[(open + 1)..].TrimEnd(' ', ')');
        for (var around = control.Object; around is not null; around = around.Parent)
        {
            foreach (var component in around.Components)
            {
                // A button's own OnPointerClick raises the click, so it would call itself without end.
                if (component == control && method == nameof(IClickHandler.OnPointerClick)) continue;
                // An image or a group around the control may happen to have an engine method of that name.
                if (MessageTable.Find(component.GetType(), method) is not { } found || found.DeclaringType!.Assembly == typeof(Component).Assembly) continue;
                to.Bind(component, method, argument is "" or "$" ? null : argument, passValue: argument == "$");
                return;
            }
        }
        faults.Add(node.Fault($"no class around this element has a method {method}"));
    }
}
