namespace Morvia.Core.Relay.Operations;

public abstract class RequestBase : OperationBase
{
    /// <summary>The server accepts this request before the login is complete.</summary>
    public virtual bool HandleEventWhenNotFullLogin => false;

    /// <summary>A room server accepts this request.</summary>
    public virtual bool HandleRequestInServant => false;

    /// <summary>The request concerns this login or its battle room. Every other one is sent again after a reconnect until it is answered.</summary>
    public virtual bool EndsWithConnection => HandleEventWhenNotFullLogin || HandleRequestInServant;
}
