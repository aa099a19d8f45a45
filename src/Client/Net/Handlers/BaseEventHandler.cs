namespace ZarnGame.Client;

/// <summary>Receives every server event of one code, on the main thread. Derive from <see cref="TemplateEventHandler{T}"/>.</summary>
public abstract class BaseEventHandler
{
    public abstract RelayEventCode Code { get; }

    public abstract void Handle(EventBase incomeEvent);
}
