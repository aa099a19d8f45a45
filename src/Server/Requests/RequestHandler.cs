namespace ZarnGame.Server;

/// <summary>
/// Serves one request class. Derive from <see cref="RequestHandler{TRequest, TResponse}"/>, or from
/// <see cref="ConnectionRequestHandler{TRequest, TResponse}"/> to answer later or before the login.
/// </summary>
public abstract class RequestHandler : ServerService
{
    internal abstract Type RequestType { get; }

    /// <summary>Whether the request is served before the login. By default its class decides.</summary>
    protected internal virtual bool ServesStrangers => ((RequestBase)Activator.CreateInstance(RequestType)!).HandleEventWhenNotFullLogin;

    internal abstract void Serve(ClientConnection connection, RequestBase request);
}
