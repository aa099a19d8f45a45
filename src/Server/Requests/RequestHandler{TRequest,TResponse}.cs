namespace ZarnGame.Server;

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

    /// <summary>
    /// What the answer needs and the server doesn't have yet. While there is something, the request waits for it and is then looked at again, as if
    /// it had just arrived. It is prepared only once: what is still missing then, <see cref="Handle(TRequest, TResponse, Account)"/> makes itself
    /// or does without.
    /// </summary>
    /// <param name="sender">For reading only.</param>
    protected virtual Preparation? Missing(TRequest request, Account sender) => null;

    protected sealed override GameOPResultCode? Handle(TRequest request, Reply<TResponse> reply) =>
        Missing(request, reply.PeekSender()) is { } preparation && reply.LastPreparation != preparation.Id
            ? reply.WaitFor(preparation, () => Handle(request, reply))
            : Handle(request, reply.Response, reply.Sender);
}
