namespace Engine;

/// <summary>The listeners of a <see cref="ControlEvent"/>, of both kinds.</summary>
public abstract class ControlEventBase<TListener> : ITemplateEvent, ICopiedWithObject where TListener : Delegate
{
    private Binding[] bound = [];

    /// <summary>Replaced on every change, never altered: a listener may add and remove others while it is called.</summary>
    private protected TListener[] Listeners { get; private set; } = [];

    private protected bool HasBound => bound.Length > 0;

    public void Add(TListener listener) => Listeners = [.. Listeners, listener];

    public void Remove(TListener listener) => Listeners = Array.FindAll(Listeners, known => !known.Equals(listener));

    /// <summary>Drops the listeners added in code; those bound in a template stay.</summary>
    public void RemoveAll() => Listeners = [];

    /// <summary>Calls a method of a component by name, with the constant if there is one, else with the event's value.</summary>
    public void Bind(Component target, string method, string? constant, bool passValue) =>
        bound = [.. bound, new Binding(target, method, passValue ? null : constant)];

    /// <summary>The event of a copied control: it keeps the bound listeners, which then call the copy's components.</summary>
    public object CopyFor(Func<object?, object?> map)
    {
        var copy = MakeEmpty();
        copy.bound = Array.ConvertAll(bound, binding => binding with { Target = (Component)map(binding.Target)! });
        return copy;
    }

    private protected abstract ControlEventBase<TListener> MakeEmpty();

    private protected void CallBound(object? value)
    {
        foreach (var (target, method, constant) in bound)
        {
            // Skip inert targets: values can be set in a template before it is copied.
            if (target != null && !target.Object.Inert) MessageTable.Call(target, method, constant ?? value);
        }
    }

    private protected static void Report(TListener listener, Exception fault) =>
        Log.Error($"{listener.Method.Name} of {listener.Target ?? listener.Method.DeclaringType}, called by a control, failed", fault);

    private sealed record Binding(Component Target, string Method, string? Constant);
}
