/*
 * Turns a tree of TemplateNode into one inert tree of SceneObjects. Build recurses through
 * BuildElement, which follows template names and frames until MakeObject creates the object, adds
 * its components, builds the children and then applies the attributes. Events, and values of types
 * that the library's Values don't know, are queued in references and run by Finish, so Build comes
 * first, then Finish, then CheckMotion if wanted. TemplateLibrary registers the tree between Build
 * and Finish, which lets templates refer to each other. Faults, origins and references belong to
 * one template, so each takes a new builder.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// Builds one template. An element names, in this order: another template, which is put in its place with the
/// element's attributes and children; or a component class, whose nearest base class with a template gives the
/// frame around it. A fault is noted with its line, and the rest is built all the same.
/// </summary>
internal sealed partial class TemplateBuilder(TemplateLibrary library)
{
    private const string Plain = "Object";
    private const string AddedComponent = "With";
    private const string ChildrenHere = "Slot";
    private const int DeepestNesting = 32;

    private readonly List<TemplateFault> faults = [];
    /// <summary>
    /// Keyed by identity, so that faults found after building can name the element that brought the
    /// component.
    /// </summary>
    private readonly Dictionary<Component, TemplateNode> origins = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// Filled by SetMember during the build, run once by Finish in the order of adding.
    /// </summary>
    private readonly List<Action> references = [];
    /// <summary>
    /// Parents are made before their children, so the first object made is the outermost one.
    /// </summary>
    private SceneObject? root;

    public IReadOnlyList<TemplateFault> Faults => faults;

    /// <summary>A piece with a place for children, or with values to be given: only its users can build it.</summary>
    public static bool IsFragment(TemplateNode node) =>
        node.Name == ChildrenHere || node.Attributes.Values.Any(value => value.Contains('{')) || node.Children.Any(IsFragment);

    /// <summary>Makes the tree of objects; <see cref="Finish"/> ties them to each other.</summary>
    public SceneObject Build(TemplateNode node, string name)
    {
        // An unknown root name has noted its own fault by now; this exception adds a second one
        // and ends the build.
        if (BuildElement(new Usage(node, name), null) is not { } made) throw new TemplateException(node.Fault("nothing can be built of this"));
        // Overrides a name attribute on the root, so the tree bears the template's name.
        made.Name = name;
        return made;
    }

    /// <summary>Fills in the references, also to other templates, which may refer to this one in turn.</summary>
    public void Finish()
    {
        foreach (var resolve in references) resolve();
        // Comes after the references, since one of them may be what fills a needed part.
        foreach (var (component, origin) in origins) CheckParts(component, origin);
    }

    /// <summary>The checks that are too slow for the running game.</summary>
    public void CheckMotion()
    {
        foreach (var (component, origin) in origins)
        {
            if (component is Animator animator) faults.AddRange(AnimatorCheck.Run(animator, library).Select(origin.Fault));
        }
    }

    /// <summary>
    /// Replaces the element until only an object is left to make. Say Shop derives from Popup, and
    /// only Popup has a template, with Object at its root: Shop is a class, FindFrame gives Popup,
    /// and the second round meets Object with Shop carried along as the class, so MakeObject gets
    /// Shop. Null means that the name was unknown and a fault is noted.
    /// </summary>
    private SceneObject? BuildElement(Usage usage, SceneObject? parent)
    {
        var node = usage.Node;
        if (usage.Depth > DeepestNesting) throw new TemplateException(node.Fault("templates contain each other in a circle"));

        // A template whose root bears the template's own name means the component class there;
        // without the first test it would be put into itself again.
        if (node.Name != usage.Template && library.FindNode(node.Name) is { } other) return BuildElement(usage.PutInPlace(other, node.Name, null), parent);

        // A class carried in from outside wins over the one that the element names.
        var type = usage.Class ?? library.FindClass(node.Name);
        if (type is null && node.Name != Plain)
        {
            faults.Add(node.Fault($"{node.Name} is neither a template nor a component class"));
            return null;
        }
        // A screen can be built on a finished one, which has a frame of its own.
        var within = usage.Class is null ? type : library.FindClass(node.Name) is { IsAbstract: false } finished ? finished : null;
        if (within is not null && FindFrame(within, usage.Template) is { } frame)
        {
            // The class is handed on only by the element that chose it; FindFrame has just found
            // the node, so it isn't null.
            return BuildElement(usage.PutInPlace(library.FindNode(frame)!, frame, usage.Class is null ? type : null), parent);
        }
        return MakeObject(usage, type, parent);
    }

    private SceneObject MakeObject(Usage usage, Type? type, SceneObject? parent)
    {
        var attributes = usage.Attributes();
        // The kind of transform is settled when the object is created, so this looks ahead at
        // attributes that are applied only later.
        var isRect = parent is { Transform: RectTransform } || attributes.Keys.Any(RectAttributes.Names.Contains)
            || type is not null && type.IsDefined(typeof(NeedsRectAttribute), inherit: true);
        // Without a name the first id serves: id="title header" gives "title". With neither, it is
        // the element's name.
        var made = new SceneObject(attributes.GetValueOrDefault("name").Text ?? attributes.GetValueOrDefault("id").Text?.Split(' ')[0] ?? usage.Node.Name,
            parent is null ? null : parent.Transform, isRect, inert: true);
        root = root is null ? made : root;

        // A transform class is skipped here, because the object has its transform from the start.
        if (type is not null && !typeof(Transform).IsAssignableFrom(type)) AddComponent(made, type, usage.ClassOrigin);
        if (attributes.Remove("is", out var names))
        {
            foreach (var name in names.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                if (library.FindClass(name) is { } extra) AddComponent(made, extra, names.Origin);
                else faults.Add(names.Origin.Fault($"there is no component class {name}"));
            }
        }
        // The components must stand before the children, whose ids fill fields in them. Attributes
        // follow, so one that sets the same field as a child has the last word.
        BuildChildren(usage, made);
        foreach (var (name, value) in attributes) Apply(made, name, value.Text, value.Origin);
        return made;
    }

    private void BuildChildren(Usage usage, SceneObject made)
    {
        var slotFound = false;
        foreach (var child in usage.Node.Children)
        {
            if (child.Name == ChildrenHere)
            {
                BuildGivenChildren(usage, made);
                slotFound = true;
            }
            else BuildChild(usage.Inner(child), made);
        }
        // Without a slot the given children go after the piece's own, and only at its top, or they
        // would be built again at each level.
        if (usage.IsTop && !slotFound && !usage.HasSlotBelow) BuildGivenChildren(usage, made);
    }

    private void BuildGivenChildren(Usage usage, SceneObject made)
    {
        if (usage.Giver is not { } giver) return;
        foreach (var child in giver.Node.Children)
        {
            // A slot among the given children passes on what the giver was itself given, so
            // children can travel through several pieces.
            if (child.Name == ChildrenHere) BuildGivenChildren(giver, made);
            else BuildChild(giver.Inner(child), made);
        }
    }

    private void BuildChild(Usage usage, SceneObject parent)
    {
        if (usage.Node.Name == AddedComponent) BuildAddedComponent(usage, parent);
        else if (usage.Node.Name == Record) BuildValue(usage, parent.Components.Reverse());
        else BuildElement(usage, parent);
    }

    /// <summary>
    /// Unlike Apply, sets its attributes on this one component only. If the object already has one
    /// of that class, AddComponent may return it, and the values go there.
    /// </summary>
    private void BuildAddedComponent(Usage usage, SceneObject on)
    {
        var attributes = usage.Attributes();
        if (!attributes.Remove("is", out var name) || library.FindClass(name.Text) is not { } type)
        {
            faults.Add(usage.Node.Fault($"{AddedComponent} needs is=\"a component class\""));
            return;
        }
        if (AddComponent(on, type, usage.Node) is not { } component) return;
        foreach (var child in usage.Node.Children)
        {
            if (child.Name == Record) BuildValue(usage.Inner(child), [component]);
            else faults.Add(child.Fault($"{AddedComponent} takes only {Record} elements"));
        }
        foreach (var (member, value) in attributes)
        {
            if (!SetMember(component, member, value.Text, value.Origin)) faults.Add(usage.Node.Fault($"{type.Name} has no {member}"));
        }
    }

    private Component? AddComponent(SceneObject on, Type type, TemplateNode node)
    {
        // Only the exact class counts as present, not a derived one. The component found keeps its
        // first origin.
        if (on.GetComponent(type) is { } present && present.GetType() == type && !type.IsDefined(typeof(SeveralPerObjectAttribute), true)) return present;
        Component? component = null;
        Guard(type.Name, node, () => component = on.AddComponent(type));
        if (component is not null) origins[component] = node;
        return component;
    }

    /// <summary>
    /// Tries the fixed names first, then the rectangle's, then the components from last to first,
    /// leaving out index 0. A text that can't be read becomes a fault and ends the search.
    /// </summary>
    private void Apply(SceneObject on, string name, string text, TemplateNode node)
    {
        try
        {
            switch (name)
            {
                case "name":
                    on.Name = text;
                    return;
                case "id":
                    foreach (var id in text.Split(' ')) FillNamedField(on, id, node);
                    return;
                case "active":
                    on.Active = bool.Parse(text);
                    return;
                case "pattern":
                    on.Active = !bool.Parse(text);
                    return;
                case "tag":
                    on.Tag = text;
                    return;
                case "layer":
                    on.ObjectLayer = int.TryParse(text, CultureInfo.InvariantCulture, out var layer) ? layer : LayerNames.Objects.NumberOf(text);
                    return;
                case "position" or "angles" or "scale":
                    PlaceOnStage(on.Transform, name, text);
                    return;
            }
            if (on.Transform is RectTransform rect && RectAttributes.Apply(rect, name, text)) return;
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            faults.Add(node.Fault($"{name}: {fault.Message}"));
            return;
        }

        // The class that the screen adds takes precedence over the piece it is built on.
        for (var i = on.Components.Count - 1; i > 0; i--)
        {
            if (SetMember(on.Components[i], name, text, node)) return;
        }
        faults.Add(node.Fault($"{node.Name} has no {name}"));
    }

    private static void PlaceOnStage(Transform place, string name, string text)
    {
        // One number stands for all three axes: scale="2" gives (2, 2, 2).
        var numbers = text.Contains(' ') ? TextValues.Numbers(text, 3) : [.. Enumerable.Repeat(TextValues.Numbers(text, 1)[0], 3)];
        var value = new System.Numerics.Vector3(numbers[0], numbers[1], numbers[2]);
        if (name == "position") place.LocalPosition = value;
        else if (name == "angles") place.LocalEulerAngles = value;
        else place.LocalScale = value;
    }

    /// <summary>
    /// False means only that the component has no such member, and lets Apply try the next one. A
    /// bad value still gives true, since its fault is noted.
    /// </summary>
    private bool SetMember(Component component, string name, string text, TemplateNode node)
    {
        if (FieldTable.Of(component.GetType()).Find(name) is not { } member) return false;
        MarkFilled(component, member);
        if (typeof(ITemplateEvent).IsAssignableFrom(member.Type)) references.Add(() => Bind((ITemplateEvent)member.Get(component)!, component, text, node));
        else if (!member.CanWrite) faults.Add(node.Fault($"{name} can't be set"));
        else if (library.Values.Knows(member.Type)) Set();
        else references.Add(Set);
        return true;

        // The text is read only when this runs, so a queued one is read after the whole tree is
        // built.
        void Set() => Guard(name, node, () => member.Set(component, ReadText(member.Type, text, component)));
    }

    private static void MarkFilled(Component component, FieldTable.Member member) =>
        (component.FilledByTemplate ??= new HashSet<string>(FilledName.Comparer)).Add(member.Name);

    /// <summary>
    /// Only null counts as missing; an empty list passes.
    /// </summary>
    private void CheckParts(Component component, TemplateNode origin)
    {
        foreach (var member in FieldTable.Of(component.GetType()).Fields)
        {
            if (member.IsPart && member.Info.GetValue(component) is null)
            {
                faults.Add(origin.Fault($"{component.GetType().Name} needs its {member.Name}"));
            }
        }
    }

    /// <summary>The nearest base class that has a template.</summary>
    private string? FindFrame(Type type, string within)
    {
        // Starts above the class itself and stops at Component. The template being built is passed
        // over, or a frame whose root derives from the frame's class would be wrapped in itself.
        for (var at = type.BaseType; at is not null && at != typeof(Component); at = at.BaseType)
        {
            if (at.Name != within && library.FindNode(at.Name) is not null) return at.Name;
        }
        return null;
    }
}

/// <summary>Control events that a template can bind to a component's method.</summary>
public interface ITemplateEvent
{
    /// <summary>
    /// "Buy(3)" arrives as constant "3", "Buy($)" as null with passValue true, and "Buy" or "Buy()"
    /// as null with passValue false.
    /// </summary>
    void Bind(Component target, string method, string? constant, bool passValue);
}

/// <summary>The component only makes sense in a rectangle of the interface.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NeedsRectAttribute : Attribute;

/// <summary>An object may carry several of these.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SeveralPerObjectAttribute : Attribute;
