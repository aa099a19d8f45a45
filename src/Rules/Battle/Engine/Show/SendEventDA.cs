namespace ZarnGame;

/// <summary>Sends an event of a preview when its turn comes.</summary>
public class SendEventDA : DisplayActionBase
{
    public object Event;

    public SendEventDA(object eventObject) => Event = eventObject;
}
