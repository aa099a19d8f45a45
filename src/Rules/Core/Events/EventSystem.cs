namespace ZarnGame;

/// <summary>
/// The hub of one kind of event. Listeners run at once, in the order in which they registered; one that registers or
/// leaves while an event is sent does so for the next event.
/// </summary>
public class EventSystem<TEvent> : Singleton<EventSystem<TEvent>>
{
    Action<TEvent>? m_listeners;

    public void RegisterListener(Action<TEvent> listener) => m_listeners += listener;

    public void UnregisterListener(Action<TEvent> listener) => m_listeners -= listener;

    public void SendEvent(TEvent content) => m_listeners?.Invoke(content);
}
