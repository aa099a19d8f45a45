namespace Engine;

/// <summary>An attribute's text and the element that wrote it, which may stand in another file.</summary>
internal readonly record struct GivenText(string Text, TemplateNode Origin);

/// <summary>
/// An element as it is used: when a template stands in another's place, the outer element (the giver) provides
/// values for its placeholders, further attributes for its top element, and the children for its slot.
/// </summary>
internal sealed class Usage
{
    public Usage(TemplateNode node, string template)
    {
        Node = node;
        Template = template;
        ClassOrigin = node;
    }

    public TemplateNode Node { get; }

    /// <summary>The template whose file holds the node.</summary>
    public string Template { get; private init; }

    /// <summary>The outer element that this template replaces.</summary>
    public Usage? Giver { get; private init; }

    /// <summary>The node is the top element of the template that was put in place.</summary>
    public bool IsTop { get; private init; }

    /// <summary>The class that takes the place of the top element's own.</summary>
    public Type? Class { get; private init; }

    /// <summary>The element that asked for <see cref="Class"/>.</summary>
    public TemplateNode ClassOrigin { get; private init; }

    public int Depth { get; private init; }

    public bool HasSlotBelow => HasSlot(Node);

    public Usage PutInPlace(TemplateNode other, string template, Type? type) =>
        new(other, template)
        {
            Giver = this,
            IsTop = true,
            Class = type ?? Class,
            ClassOrigin = type is not null ? Node : Class is not null ? ClassOrigin : other,
            Depth = Depth + 1,
        };

    public Usage Inner(TemplateNode child) => new(child, Template) { Giver = Giver, Depth = Depth + 1 };

    /// <summary>
    /// The node's attributes with placeholders filled: {text} takes the giver's attribute, {text|Close} falls back
    /// to "Close", and without either the attribute is left out. What no placeholder took goes to the top element.
    /// </summary>
    public Dictionary<string, GivenText> Attributes()
    {
        var given = Giver?.Attributes() ?? [];
        var result = new Dictionary<string, GivenText>(StringComparer.Ordinal);
        foreach (var (name, text) in Node.Attributes)
        {
            if (Fill(new GivenText(text, Node), given) is { } filled) result[name] = filled;
        }
        if (!IsTop) return result;

        var taken = new HashSet<string>(StringComparer.Ordinal);
        CollectPlaceholders(Node, taken);
        foreach (var (name, value) in given)
        {
            if (taken.Contains(name)) continue;
            // Classes add up; everything else that is given replaces the template's own.
            result[name] = name == "is" && result.TryGetValue(name, out var own) ? value with { Text = own.Text + " " + value.Text } : value;
        }
        return result;
    }

    private static GivenText? Fill(GivenText value, Dictionary<string, GivenText> given)
    {
        var text = value.Text;
        var origin = value.Origin;
        for (var open = text.IndexOf('{'); open >= 0 && text.IndexOf('}', open) is var close and > 0; open = text.IndexOf('{', open))
        {
            var parts = text[(open + 1)..close].Split('|', 2);
            string filling;
            if (given.TryGetValue(parts[0], out var outer))
            {
                filling = outer.Text;
                origin = outer.Origin;
            }
            else if (parts.Length > 1) filling = parts[1];
            else return null;
            text = text[..open] + filling + text[(close + 1)..];
            open += filling.Length;
            if (open >= text.Length) break;
        }
        return new GivenText(text, origin);
    }

    private static void CollectPlaceholders(TemplateNode node, HashSet<string> into)
    {
        foreach (var text in node.Attributes.Values)
        {
            for (var open = text.IndexOf('{'); open >= 0; open = text.IndexOf('{', open + 1))
            {
                var end = text.IndexOfAny(['|', '}'], open);
                if (end > open) into.Add(text[(open + 1)..end]);
            }
        }
        foreach (var child in node.Children) CollectPlaceholders(child, into);
    }

    private static bool HasSlot(TemplateNode node) => node.Children.Any(child => child.Name == "Slot" || HasSlot(child));
}
