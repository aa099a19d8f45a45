namespace Engine;

/// <summary>
/// A control's event without a value. Listeners bound in a template are called first and can't be removed; those added in code follow and can. Replacing
/// the event object drops both.
/// </summary>
public sealed class ControlEvent : ControlEventBase<Action>
{
    public void Invoke()
    {
        CallBound(null);
        foreach (var listener in Listeners)
        {
            try
            {
                listener();
            }
            catch (Exception fault)
            {
                Report(listener, fault);
            }
        }
    }

    private protected override ControlEventBase<Action> MakeEmpty() => new ControlEvent();
}

/// <summary>What a control reports, with the new value. See <see cref="ControlEvent"/>.</summary>
public sealed class ControlEvent<T> : ControlEventBase<Action<T>>
{
    public void Invoke(T value)
    {
        if (HasBound) CallBound(value);
        foreach (var listener in Listeners)
        {
            try
            {
                listener(value);
            }
            catch (Exception fault)
            {
                Report(listener, fault);
            }
        }
    }

    private protected override ControlEventBase<Action<T>> MakeEmpty() => new ControlEvent<T>();
}
