namespace ZarnGame.Client;

/// <summary>The base of all event handlers. The <see cref="ConnectionController"/> finds each subclass by type and creates one instance.</summary>
public abstract class TemplateEventHandler<T> : BaseEventHandler where T : EventBase, new()
{
    protected readonly ConnectionController connectionController = ConnectionController.Instance;

    public sealed override RelayEventCode Code => (RelayEventCode)new T().Code;

    public sealed override void Handle(EventBase incomeEvent) => Handle((T)incomeEvent);

    protected abstract void Handle(T incomeEvent);
}
