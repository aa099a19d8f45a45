/*
 * Maps request classes to handlers at the start, then passes each incoming message through checks
 * in a fixed order. An unknown code or malformed text costs the connection, while a missing
 * handler or login only gets a refusal. What passes goes to the handler's Serve, which runs the
 * transaction and answers.
 */
namespace ZarnGame.Server;

/// <summary>Decides whether a request may be served, and gives it to its handler.</summary>
internal sealed class RequestDispatcher : ServerService, IStartHook
{
    private readonly Dictionary<Type, RequestHandler> handlers = [];

    public void OnStart()
    {
        // Two ordinary handlers of one request class make Add throw at the start; an extra one
        // silently takes the ordinary one's place.
        var byIsExtra = Server.All<RequestHandler>().ToLookup(handler => Server.Options.ExtraServices.Contains(handler.GetType()));
        foreach (var handler in byIsExtra[false]) handlers.Add(handler.RequestType, handler);
        foreach (var replacement in byIsExtra[true]) handlers[replacement.RequestType] = replacement;
    }

    /// <summary>
    /// A repeated request is answered from the store before decoding, so its handler doesn't run
    /// again.
    /// </summary>
    public void Dispatch(ClientConnection connection, int id, int code, string text)
    {
        if (!connection.IsOpen) return;
        if (!OperationClient.RequestTypes.TryGetValue(code, out var type))
        {
            Get<Connections>().Drop(connection, $"the unknown request code {code}");
            return;
        }
        var isForDevelopers = code >= (int)RelayOperationCode.BackstageLoginOperation;
        // A refused request isn't decoded, so strangers reach only the decoders of the login.
        if (!handlers.TryGetValue(type, out var handler) || (isForDevelopers && !Server.Options.ForDevelopers))
            new Reply(Server, connection, code, id).Refuse(GameOPResultCode.ThisFunctionIsNotExist);
        else if (connection.PlayerKey == null && !handler.ServesStrangers) new Reply(Server, connection, code, id).Refuse(GameOPResultCode.NotLogInError);
        else if (Get<LatestAnswers>().TryRepeat(connection, id, code)) return;
        else if (OperationClient.DecodeRequest(code, id, text) is { } request) handler.Serve(connection, request);
        else Get<Connections>().Drop(connection, $"a malformed {type.Name}");
    }
}
