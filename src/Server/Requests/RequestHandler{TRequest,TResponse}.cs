namespace ZarnGame;

/// <summary>The usual handler: a player who is logged in asks, and is answered at once.</summary>
public abstract class RequestHandler<TRequest, TResponse> : ConnectionRequestHandler<TRequest, TResponse>
    where TRequest : RequestBase
    where TResponse : ResponseBase
{
    protected internal sealed override bool ServesStrangers => false;

    /// <summary>
    /// Checks and changes records, fills in the response, and returns the code for its result field. A success saves all changes and sends all
    /// events; a refusal or an exception undoes them.
    /// </summary>
    protected abstract GameOPResultCode Handle(TRequest request, TResponse response, Account sender);

    protected sealed override GameOPResultCode? Handle(TRequest request, Reply<TResponse> reply) => Handle(request, reply.Response, reply.Sender);
}
