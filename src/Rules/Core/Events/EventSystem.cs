namespace ZarnGame;

/// <summary>
/// The hub of one kind of event. Listeners run at once, in the order in which they registered; one that registers or
/// leaves while an event is sent does so for the next event. Each thread has its own listeners: a stage lives on one
/// thread, and several may live side by side.
/// </summary>
public class EventSystem<TEvent> : Singleton<EventSystem<TEvent>>
{
    private readonly ThreadLocal<Action<TEvent>?> m_listeners = new();

    public void RegisterListener(Action<TEvent> listener) => m_listeners.Value += listener;

    public void UnregisterListener(Action<TEvent> listener) => m_listeners.Value -= listener;

    public void SendEvent(TEvent content) => m_listeners.Value?.Invoke(content);
}
