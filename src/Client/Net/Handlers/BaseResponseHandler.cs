namespace ZarnGame.Client;

/// <summary>Sends one request and receives its response, on the main thread. Derive from <see cref="TemplateRequestAndResponseHandler{T}"/>.</summary>
public abstract class BaseResponseHandler
{
    public abstract void Send();

    public abstract void Handle(ResponseBase response);

    /// <summary>Reacts to a refusal, whether by the handler's own check or by the server.</summary>
    public abstract void ErrorHandle(GameOPResultCode errorCode);
}
