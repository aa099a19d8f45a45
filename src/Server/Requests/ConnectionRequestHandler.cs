namespace ZarnGame.Server;

/// <summary>A handler that needs the connection, runs before the login, or answers later.</summary>
public abstract class ConnectionRequestHandler<TRequest, TResponse> : RequestHandler
    where TRequest : RequestBase
    where TResponse : ResponseBase
{
    internal sealed override Type RequestType => typeof(TRequest);

    /// <summary>
    /// Returns the result code; a refusal rolls the transaction back. Or returns <c>null</c>, which keeps the transaction and promises a call
    /// of <see cref="Reply.Send"/>, in this transaction or a later one.
    /// </summary>
    protected abstract GameOPResultCode? Handle(TRequest request, Reply<TResponse> reply);

    internal sealed override void Serve(ClientConnection connection, RequestBase request)
    {
        var reply = new Reply<TResponse>(Server, connection, request.Code, request.operationId)
        {
            RequestSession = request.EndsWithConnection ? 0 : connection.RequestSession,
        };
        reply.Transact(() => Handle((TRequest)request, reply));
    }
}
