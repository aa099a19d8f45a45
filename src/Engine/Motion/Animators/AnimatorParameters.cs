/*
 * Keeps one float per parameter name, whatever its kind, with any value but 0 counting as true.
 * The constructor gathers the names that the definition lists, its conditions test or its states
 * read, so that Open and UseTriggers can index by a condition's name without checking. Animator
 * checks Has before it calls Set, while its LayerRuns share this one instance to read values, test
 * transitions and use up triggers.
 */
namespace Engine;

/// <summary>One animator's triggers, bools and floats.</summary>
internal sealed class AnimatorParameters
{
    private readonly Dictionary<string, Entry> entries = [];
    /// <summary>
    /// Counts on through Reset, so a higher number is always a later setting.
    /// </summary>
    private long settings;

    public AnimatorParameters(AnimatorDefinition definition)
    {
        // Listed parameters go in first: TryAdd below then leaves their kind, default and Clears
        // alone. Of two with the same name the later one wins.
        foreach (var parameter in definition.Parameters) entries[parameter.Name] = new Entry(parameter);
        foreach (var layer in definition.Layers)
        {
            foreach (var transition in layer.FromAnywhere.Concat(layer.States.SelectMany(state => state.Transitions)))
            {
                foreach (var condition in transition.Conditions) Ensure(condition.Parameter, condition.Kind);
            }
            foreach (var state in layer.States)
            {
                if (state.SpeedFrom is { } speed) Ensure(speed, ParameterKind.Float);
                if (state.TimeFrom is { } time) Ensure(time, ParameterKind.Float);
            }
        }
        Reset();

        void Ensure(string name, ParameterKind kind) => entries.TryAdd(name, new Entry(new AnimatorParameter(name, kind)));
    }

    public void Reset()
    {
        foreach (var entry in entries.Values) entry.Value = entry.Parameter.Default;
    }

    public bool Has(string name, ParameterKind kind) => entries.TryGetValue(name, out var entry) && entry.Parameter.Kind == kind;

    public float Get(string name) => entries.TryGetValue(name, out var entry) ? entry.Value : 0;

    public void Set(string name, float value)
    {
        // Throws for an unknown name, so check Has first.
        var entry = entries[name];
        entry.Value = value;
        entry.SetAs = ++settings;
        // Only a nonzero value clears the others; resetting a trigger leaves them as they are.
        if (value == 0) return;
        foreach (var other in entry.Parameter.Clears)
        {
            if (entries.TryGetValue(other, out var cleared)) cleared.Value = 0;
        }
    }

    /// <summary>Whether all conditions hold, and when their triggers were set: the earliest trigger goes first, transitions without trigger last.</summary>
    public bool Open(AnimatorTransition transition, out long since)
    {
        // Stays at the maximum without a trigger condition. With triggers set as 7 and 3 it ends
        // at 3, which goes ahead of a transition whose trigger was set as 5.
        since = long.MaxValue;
        foreach (var condition in transition.Conditions)
        {
            var entry = entries[condition.Parameter];
            var holds = condition.Test switch
            {
                ConditionTest.Triggered or ConditionTest.IsTrue => entry.Value != 0,
                ConditionTest.IsFalse => entry.Value == 0,
                ConditionTest.Above => entry.Value > condition.Value,
                _ => entry.Value < condition.Value,
            };
            if (!holds) return false;
            if (condition.Test == ConditionTest.Triggered) since = Math.Min(since, entry.SetAs);
        }
        return true;
    }

    /// <summary>
    /// Zeroes only the triggers that this transition tests; its bools and floats keep their values.
    /// </summary>
    public void UseTriggers(AnimatorTransition transition)
    {
        foreach (var condition in transition.Conditions)
        {
            if (condition.Test == ConditionTest.Triggered) entries[condition.Parameter].Value = 0;
        }
    }

    private sealed class Entry(AnimatorParameter parameter)
    {
        public AnimatorParameter Parameter { get; } = parameter;

        public float Value { get; set; }

        /// <summary>The sequence number of its last setting.</summary>
        public long SetAs { get; set; }
    }
}
