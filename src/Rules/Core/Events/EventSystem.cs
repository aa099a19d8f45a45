namespace ZarnGame;

/// <summary>
/// The hub of one kind of event. Listeners run at once on the sender's thread, in the order in which they registered;
/// one that registers or leaves while an event is sent does so for the next event.
/// </summary>
public class EventSystem<TEvent> : Singleton<EventSystem<TEvent>>
{
    private readonly Lock gate = new();
    private Action<TEvent>? m_listeners;

    public void RegisterListener(Action<TEvent> listener)
    {
        lock (gate) m_listeners += listener;
    }

    public void UnregisterListener(Action<TEvent> listener)
    {
        lock (gate) m_listeners -= listener;
    }

    public void SendEvent(TEvent content) => m_listeners?.Invoke(content);
}
