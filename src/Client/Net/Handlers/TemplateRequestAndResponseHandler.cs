namespace ZarnGame.Client;

/// <summary>
/// The base of all request handlers. A subclass implements <see cref="BaseResponseHandler.Send"/> with one of the sending methods, and
/// overrides <see cref="OnSuccess"/> and <see cref="ErrorHandle"/> as needed.
/// </summary>
/// <param name="callback">Called with every response, also a refusal; not called if nothing was sent.</param>
public abstract class TemplateRequestAndResponseHandler<T>(Action<T>? callback) : BaseResponseHandler where T : ResponseBase
{
    protected readonly ConnectionController connectionController = ConnectionController.Instance;
    protected readonly Action<T>? callback = callback;

    /// <summary>Holds back all input until the answer. Set it if that opens a screen, so that the player is still where they asked for it.</summary>
    public virtual bool BlocksInput { get; init; }

    /// <summary>Whether the request has put the bar up. <see cref="BlocksInput"/> may have changed with the player since.</summary>
    private bool isBlocking;
    private Action? applyOnSuccess;
    private Action? undoOnRefusal;
    private Action? repeatChange;

    /// <summary>Whether the callback runs before or after the response is handled.</summary>
    protected virtual CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.Before;

    public sealed override void Handle(ResponseBase response)
    {
        var typed = (T)response;
        if (isBlocking) Screens.HideBar<TransparentBar>();
        if (callbackIsCallAtAfter == CallbackCallTime.Before) callback?.Invoke(typed);
        Handle(typed);
        if (callbackIsCallAtAfter == CallbackCallTime.After) callback?.Invoke(typed);
        PlayRecorderManager.Instance.UpdateUserIdentifier();
    }

    internal sealed override void RepeatChange() => repeatChange?.Invoke();

    /// <summary>Shows nothing unless overridden.</summary>
    public override void ErrorHandle(GameOPResultCode errorCode) { }

    /// <summary>Passes a refusal to <see cref="ErrorHandle"/>; otherwise executes the request's operation and calls <see cref="OnSuccess"/>.</summary>
    protected virtual void Handle(T response)
    {
        if (!Accept(response.ResultCode))
        {
            undoOnRefusal?.Invoke();
            return;
        }
        applyOnSuccess?.Invoke();
        OnSuccess(response);
    }

    protected virtual void OnSuccess(T response) { }

    protected void Send(RequestBase request) => Send(request, EServerType.Master);

    /// <summary>Sends on the battle room's connection.</summary>
    protected void SendToRoom(RequestBase request) => Send(request, EServerType.Servant);

    /// <summary>Sends only if the operation's check passes, and executes the operation when the server agrees.</summary>
    /// <returns>Whether the request was sent.</returns>
    protected bool Send(RequestBase request, GameOPBase operation)
    {
        if (!Accept(operation.check(Player))) return false;
        applyOnSuccess = () => operation.execute(Player);
        Send(request);
        return true;
    }

    /// <summary>
    /// Makes the change at once, without waiting for the server, and undoes it if the server refuses. If the player is loaded again meanwhile, the
    /// change is repeated.
    /// </summary>
    protected void SendAndApply(RequestBase request, Action<PlayerData> change, Action<PlayerData>? undo = null)
    {
        var changed = Player;
        repeatChange = () =>
        {
            if (Player == changed) return;
            changed = Player;
            change(changed);
        };
        applyOnSuccess = repeatChange;
        undoOnRefusal = () =>
        {
            if (Player == changed) undo?.Invoke(Player);
        };
        Send(request);
        change(changed);
    }

    /// <summary>True for a success; any other code goes to <see cref="ErrorHandle"/>.</summary>
    protected bool Accept(GameOPResultCode result)
    {
        if (!result.IsGeneralSuccsess()) ErrorHandle(result);
        return result.IsGeneralSuccsess();
    }

    /// <summary>For <see cref="ErrorHandle"/>: shows the code's text in a popup with one button.</summary>
    protected static void ShowErrorPopup(GameOPResultCode errorCode)
    {
        if (Screens.PopupDirectly<OneButtonPopUpPanel>() is { } popup) popup.InitPanel(errorCode.getDisplayString());
    }

    private void Send(RequestBase request, EServerType server)
    {
        connectionController.Send(request, this, server);
        isBlocking = BlocksInput;
        if (!isBlocking) return;
        // Sent first: showing the bar runs the lobby's prompts, and an idle lobby would open a waiting chest a second time.
        Screens.ShowBar<TransparentBar>();
        TransparentBar.LastCallShowClassType = GetType();
    }
}

/// <summary>When a handler's callback runs, relative to the handler's own handling of the response.</summary>
public enum CallbackCallTime
{
    Before = 0,
    After = 1,
    NotCall = 2,
}
