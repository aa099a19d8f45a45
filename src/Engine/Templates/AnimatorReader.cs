/*
 * Turns an Animator element into an AnimatorDefinition and gathers faults instead of stopping at
 * the first one. Read takes the tree in a fixed order, since names are looked up as they are met:
 * clips and parameters, then the root as a layer of its own, then the Layer elements. Reading
 * methods throw on bad text, and Guard turns the exception into an entry of Faults with the node
 * it came from. Faults is complete only once Read has returned, and as each instance fills a
 * single definition, Read is meant to run once.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// Reads a state machine from its text form:
/// <code>
/// &lt;Animator start="Open"&gt;
///   &lt;State name="Open"/&gt;
///   &lt;State name="Show" on="PopUp" clears="Close" clip="In" then="Open" hook="ShowHook"/&gt;
///   &lt;Go from="Open" to="Hurry" if="Speed above 2" fade="0.1"/&gt;
///   &lt;Clip name="In" time="0.28"&gt;
///     &lt;Event at="0" call="OnShowAnimationStart"/&gt;
///     &lt;Curve of="container.scale" keys="0:0.7 0.28:1" ease="back-out"/&gt;
///   &lt;/Clip&gt;
/// &lt;/Animator&gt;
/// </code>
/// <c>on</c> opens the way from every state. Triggers are taken in the order in which they were set, unless one
/// takes back those that it <c>clears</c>. Further layers stand in a Layer element.
/// </summary>
internal sealed class AnimatorReader(TemplateLibrary library, TemplateNode root, string name)
{
    public const string Element = "Animator";

    private readonly AnimatorDefinition definition = new() { Name = name };
    private readonly List<TemplateFault> faults = [];
    /// <summary>
    /// Remembers the node of each state, so that CheckState can place a fault after the reading is
    /// over.
    /// </summary>
    private readonly Dictionary<AnimatorState, TemplateNode> origins = [];

    public IReadOnlyList<TemplateFault> Faults => faults;

    public AnimatorDefinition Read()
    {
        // Clips must come before the layers, because ReadState resolves a clip's name at once.
        // Each node has its own Guard, so a bad clip doesn't stop the next one.
        foreach (var node in root.Children.Where(node => node.Name == "Clip")) Guard(node, ReadClip);
        // Read before the states, so that a declared parameter is already known when AddTrigger
        // looks for it.
        foreach (var node in root.Children.Where(node => node.Name == "Parameter")) Guard(node, ReadParameter);

        Guard(root, node =>
        {
            Allow(node, "start");
            ReadLayer(new AnimatorLayer(), node);
        });
        foreach (var node in root.Children.Where(node => node.Name == "Layer"))
        {
            // Need throws before ReadLayer is entered, so a layer without a name is left out
            // whole.
            Guard(node, node =>
            {
                Allow(node, "name", "start");
                ReadLayer(new AnimatorLayer { Name = Need(node, "name") }, node);
            });
        }
        return definition;
    }

    /// <summary>
    /// Makes two passes, states first, so a Go may stand above the states that it joins. CheckState
    /// waits for both, because a Go can still add the exit that a state needs.
    /// </summary>
    private void ReadLayer(AnimatorLayer layer, TemplateNode node)
    {
        layer.Start = node.Attributes.GetValueOrDefault("start", "");
        definition.Layers.Add(layer);
        foreach (var child in node.Children)
        {
            if (child.Name == "State") Guard(child, state => ReadState(layer, state));
        }
        foreach (var child in node.Children)
        {
            // Unknown children are reported in this pass alone, so that each gives one fault, not
            // two.
            if (child.Name == "Go") Guard(child, go => ReadTransition(layer, go));
            else if (child.Name is not ("State" or "Clip" or "Parameter" or "Layer")) faults.Add(child.Fault($"an animator has no {child.Name}"));
        }
        foreach (var state in layer.States) CheckState(layer, state);
        // A layer may leave out its start; a name that is given must be that of a state in the
        // same layer.
        if (layer.Start != "" && !layer.States.Exists(state => state.Name == layer.Start)) faults.Add(node.Fault($"there is no state {layer.Start}"));
    }

    /// <summary>
    /// The state joins the layer before its other attributes are read. If one of them throws, the
    /// rest of the state is skipped, but ways to it still find it and CheckState still has its
    /// node.
    /// </summary>
    private void ReadState(AnimatorLayer layer, TemplateNode node)
    {
        var state = new AnimatorState { Name = Need(node, "name") };
        layer.States.Add(state);
        origins[state] = node;
        foreach (var (key, text) in node.Attributes)
        {
            switch (key)
            {
                case "name":
                    break;
                case "on":
                    // One attribute does two things: on="PopUp" fade="0.1" makes PopUp known as a
                    // trigger and adds a way from anywhere to this state, with fade 0.1 and the
                    // condition that PopUp is triggered.
                    AddTrigger(text, node.Attributes.GetValueOrDefault("clears", ""));
                    layer.FromAnywhere.Add(new AnimatorTransition { To = state.Name, Fade = Number(node, "fade"),
                        Conditions = { new AnimatorCondition(text, ConditionTest.Triggered) } });
                    break;
                // Read together with "on" above; accepted here so that they don't count as
                // unknown.
                case "fade" or "clears":
                    break;
                case "clip":
                    state.Clip = definition.Clips.Find(clip => clip.Name == text) ?? throw new FormatException($"there is no clip {text}");
                    break;
                case "then":
                    // The target isn't looked up yet, for it may be a state further down.
                    // CheckState does that later.
                    state.Transitions.Add(new AnimatorTransition { To = text, AtEnd = true });
                    break;
                case "hook":
                    foreach (var hook in Words(text)) state.Hooks.Add(MakeHook(hook));
                    break;
                case "speed":
                    state.Speed = Number(node, key);
                    break;
                case "speedFrom":
                    state.SpeedFrom = text;
                    break;
                case "timeFrom":
                    state.TimeFrom = text;
                    break;
                default:
                    throw new FormatException($"a state has no {key}");
            }
        }
        foreach (var child in node.Children)
        {
            if (child.Name != "Hook") throw new FormatException($"a state has no {child.Name}");
            // Adds to the hooks named by the attribute. A child element is the form for a hook
            // that needs values of its own.
            state.Hooks.Add(FillHook(MakeHook(Need(child, "is")), child));
        }
    }

    /// <summary>
    /// Both "on" and "if" fill the same list: on="Hit" if="Speed above 2; not Using" gives three
    /// conditions. The way is stored last, so a fault in any attribute's value leaves nothing
    /// behind.
    /// </summary>
    private void ReadTransition(AnimatorLayer layer, TemplateNode node)
    {
        Allow(node, "from", "to", "on", "if", "atEnd", "fade");
        if (!layer.States.Exists(state => state.Name == Need(node, "to"))) throw new FormatException($"there is no state {Need(node, "to")}");
        var way = new AnimatorTransition { To = Need(node, "to"), Fade = Number(node, "fade"), AtEnd = node.Attributes.GetValueOrDefault("atEnd") == "true" };
        if (node.Attributes.TryGetValue("on", out var trigger)) way.Conditions.Add(new AnimatorCondition(trigger, ConditionTest.Triggered));
        if (node.Attributes.TryGetValue("if", out var test))
        {
            // Empty parts aren't dropped: "Using;" gives "Using" and "", and ReadCondition refuses
            // the second, so the whole way becomes a fault.
            foreach (var part in test.Split(';', StringSplitOptions.TrimEntries)) way.Conditions.Add(ReadCondition(part));
        }
        if (!node.Attributes.TryGetValue("from", out var from))
        {
            // Without "from" the way is open from every state of this layer.
            layer.FromAnywhere.Add(way);
            return;
        }
        var state = layer.States.Find(state => state.Name == from) ?? throw new FormatException($"there is no state {from}");
        state.Transitions.Add(way);
    }

    /// <summary>"Using", "not Using", "Speed above 2" or "Speed below 0.5".</summary>
    private static AnimatorCondition ReadCondition(string text)
    {
        // The patterns go by the count and place of the words. "Speed above 2" has three with
        // "above" in the middle and gives Above with 2; "Speed > 2" fits none and throws.
        var words = Words(text);
        return words switch
        {
            [var name] => new AnimatorCondition(name, ConditionTest.IsTrue),
            ["not", var name] => new AnimatorCondition(name, ConditionTest.IsFalse),
            [var name, "above", var value] => new AnimatorCondition(name, ConditionTest.Above, Number(value)),
            [var name, "below", var value] => new AnimatorCondition(name, ConditionTest.Below, Number(value)),
            _ => throw new FormatException($"\"{text}\" is no condition; write \"Using\", \"not Using\" or \"Speed above 2\""),
        };
    }

    private void ReadParameter(TemplateNode node)
    {
        Allow(node, "name", "kind", "default", "clears");
        // An unknown kind makes Enum.Parse throw an ArgumentException, which Guard reports like
        // the reader's own faults.
        definition.Parameters.Add(new AnimatorParameter(Need(node, "name"), Enum.Parse<ParameterKind>(Need(node, "kind"), ignoreCase: true))
        {
            Default = Number(node, "default"),
            Clears = Words(node.Attributes.GetValueOrDefault("clears", "")),
        });
    }

    private void AddTrigger(string trigger, string clears)
    {
        // The first to name a trigger decides what it clears: a Parameter element, or else the
        // first state with this "on". A later state's "clears" for the same trigger is ignored.
        if (definition.Parameters.Exists(known => known.Name == trigger)) return;
        definition.Parameters.Add(new AnimatorParameter(trigger, ParameterKind.Trigger) { Clears = Words(clears) });
    }

    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private void ReadClip(TemplateNode node)
    {
        Allow(node, "name", "time", "loop");
        var clip = new AnimationClip { Name = Need(node, "name"), Loop = node.Attributes.GetValueOrDefault("loop") == "true" };
        // Added before its children are read, so a fault in one of them doesn't also make every
        // state that names the clip fail.
        definition.Clips.Add(clip);
        foreach (var child in node.Children)
        {
            switch (child.Name)
            {
                case "Curve":
                    Allow(child, "of", "keys", "ease", "relative");
                    // Linear holds when no ease is given; an unknown name throws.
                    var ease = Ease.Linear;
                    if (child.Attributes.TryGetValue("ease", out var named) && !Eases.TryParse(named, out ease))
                        throw new FormatException($"there is no ease {named}");
                    clip.Curves.Add(
                        new ClipCurve(Need(child, "of"), Curve.Parse(Need(child, "keys"), ease), child.Attributes.GetValueOrDefault("relative") == "true"));
                    break;
                case "Event":
                    Allow(child, "at", "call", "with");
                    clip.Events.Add(new ClipEvent(Number(child, "at"), Need(child, "call"), ReadArgument(child.Attributes.GetValueOrDefault("with"))));
                    break;
                case "Swap":
                    Allow(child, "of", "sprites");
                    clip.Swaps.Add(new ClipSwap(Need(child, "of"), [.. Words(Need(child, "sprites")).Select(ReadSpriteKey)]));
                    break;
                default:
                    throw new FormatException($"a clip has no {child.Name}");
            }
        }
        // Without "time" the length is left alone, as Number would give 0 for the missing
        // attribute.
        if (node.Attributes.ContainsKey("time")) clip.Length = Number(node, "time");
    }

    private (float Time, object? Value) ReadSpriteKey(string text)
    {
        // Splits at the first colon only, so the sprite's text may hold colons itself:
        // "0.1:ui:star" gives 0.1 and "ui:star".
        var parts = text.Split(':', 2);
        return parts.Length == 2
            ? (Number(parts[0]), library.Values.Read(typeof(Sprite), parts[1]))
            : throw new FormatException($"\"{text}\" is no key; write time:sprite");
    }

    /// <summary>A text that only looks like a number, such as "007", stays as it is.</summary>
    private static object? ReadArgument(string? text)
    {
        // The argument's type follows from its text, which must come out the same when written
        // back: "3" becomes an int and "0.5" a float, but "1.0" stays text, because the float is
        // written as "1". Without the attribute it is null.
        if (text is null) return null;
        if (int.TryParse(text, CultureInfo.InvariantCulture, out var whole) && whole.ToString(CultureInfo.InvariantCulture) == text) return whole;
        return float.TryParse(text, CultureInfo.InvariantCulture, out var number) && number.ToString(CultureInfo.InvariantCulture) == text ? number : text;
    }

    /// <summary>
    /// The type needs a constructor without parameters, which may be private.
    /// </summary>
    private StateHook MakeHook(string name) => library.FindHook(name) is { } type
        ? (StateHook)Activator.CreateInstance(type, nonPublic: true)!
        : throw new FormatException($"there is no state hook {name}");

    private StateHook FillHook(StateHook hook, TemplateNode node)
    {
        foreach (var (key, text) in node.Attributes)
        {
            // Names the hook's type and was used by the caller, so it isn't a member to set.
            if (key == "is") continue;
            var member = FieldTable.Of(hook.GetType()).Find(key) ?? throw new FormatException($"{hook.GetType().Name} has no {key}");
            member.Set(hook, library.Values.Read(member.Type, text));
        }
        return hook;
    }

    /// <summary>A state with a hook must have an exit, or callers waiting for the hook wait for ever.</summary>
    private void CheckState(AnimatorLayer layer, AnimatorState state)
    {
        var node = origins[state];
        foreach (var way in state.Transitions)
        {
            if (!layer.States.Exists(other => other.Name == way.To)) faults.Add(node.Fault($"there is no state {way.To}"));
        }
        // Only a clip that runs out counts, so a state without a clip or with a looping one
        // passes. The exit must have AtEnd set, by "then" or by atEnd="true"; a way that has only
        // conditions isn't enough.
        if (state.Hooks.Count > 0 && state.Clip is { Loop: false } && !state.Transitions.Exists(way => way.AtEnd))
        {
            faults.Add(node.Fault($"the state {state.Name} has a hook but never ends: give it then=\"...\""));
        }
    }

    /// <summary>
    /// Reading stops where the exception was thrown, but what was stored before that stays in the
    /// definition. Exceptions of other types pass through to the caller of Read.
    /// </summary>
    private void Guard(TemplateNode node, Action<TemplateNode> read)
    {
        try
        {
            read(node);
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException or OverflowException)
        {
            faults.Add(node.Fault(fault.Message));
        }
    }

    /// <summary>An unknown attribute is most likely a typo.</summary>
    private void Allow(TemplateNode node, params ReadOnlySpan<string> known)
    {
        // Adds faults rather than throwing, so all unknown attributes are named at once and the
        // known ones are still read.
        foreach (var name in node.Attributes.Keys)
        {
            if (!known.Contains(name)) faults.Add(node.Fault($"{node.Name} has no {name}"));
        }
    }

    /// <summary>
    /// Only a missing attribute throws; an empty one is returned as it is.
    /// </summary>
    private static string Need(TemplateNode node, string name) =>
        node.Attributes.GetValueOrDefault(name) ?? throw new FormatException($"{node.Name} needs {name}=\"...\"");

    /// <summary>
    /// A missing attribute counts as 0, while one that is there but malformed throws.
    /// </summary>
    private static float Number(TemplateNode node, string name) => node.Attributes.TryGetValue(name, out var text) ? Number(text) : 0;

    /// <summary>
    /// The invariant culture makes "0.5" read alike on every machine; "0,5" is refused.
    /// </summary>
    private static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"\"{text}\" is no number");
}
