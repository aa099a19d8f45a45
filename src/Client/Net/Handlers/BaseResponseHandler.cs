namespace ZarnGame.Client;

/// <summary>Sends one request and receives its response, on the main thread. Derive from <see cref="TemplateRequestAndResponseHandler{T}"/>.</summary>
public abstract class BaseResponseHandler
{
    /// <summary>
    /// Whether the request is sent again after a reconnect, if it hasn't been answered. Otherwise it is withdrawn, and the handler gets a refusal
    /// with <see cref="GameOPResultCode.Disconnect_Disconnect"/>.
    /// </summary>
    public virtual bool IsWantedAfterReconnect => true;

    public abstract void Send();

    public abstract void Handle(ResponseBase response);

    /// <summary>Reacts to a refusal, whether by the handler's own check or by the server.</summary>
    public abstract void ErrorHandle(GameOPResultCode errorCode);

    /// <summary>If the player has been loaded again since, makes the change once more that <see cref="Send"/> has made without waiting.</summary>
    internal virtual void RepeatChange() { }
}
