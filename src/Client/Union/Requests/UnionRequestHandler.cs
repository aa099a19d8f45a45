namespace ZarnGame.Client;

/// <summary>A request of the union: refusals are shown as a toast, and the hints follow every success.</summary>
public abstract class UnionRequestHandler<T>(Action<T>? callback) : TemplateRequestAndResponseHandler<T>(callback) where T : ResponseBase
{
    /// <summary>What a success changes.</summary>
    protected virtual PlayerChange Changes => PlayerChange.Union;

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (OverlapUIManager.HasInstance) Screens.ShowErrorMessage(errorCode, 1.5f);
    }

    /// <summary>Refreshes the union panel after a success; it runs only while the panel is on the screen.</summary>
    protected virtual void Show(UnionPanel panel) { }

    protected override void Handle(T response)
    {
        base.Handle(response);
        if (!response.ResultCode.IsGeneralSuccsess()) return;
        if (UnionPanel.Shown is { } panel) Show(panel);
        ClientDataController.Instance.NotifyChanged(Changes);
    }

    /// <summary>Sends if the operation's check passes. Unlike the other way to send, a success doesn't execute it.</summary>
    protected bool SendChecked(RequestBase request, GameOPBase operation)
    {
        if (!Accept(operation.check(Player))) return false;
        Send(request);
        return true;
    }
}
