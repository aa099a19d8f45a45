namespace ZarnGame.Client;

/// <summary>The base of the chest requests: it checks the operation, blocks the screen until the answer, and then applies the operation.</summary>
public abstract class ChestRequestHandler<T>(Action<T>? callback) : TemplateRequestAndResponseHandler<T>(callback) where T : ResponseBase
{
    private ChestGOP? nowGOP;
    private PlayerData? checkedOn;

    /// <summary>The chest as the check found it.</summary>
    protected ChestDBEntity Chest => nowGOP!.chestToOpen;

    public override bool BlocksInput => true;

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, 1.5f);

    /// <returns>Whether the request was sent.</returns>
    protected bool SendChecked(RequestBase request, ChestGOP operation)
    {
        if (!Accept(operation.check(Player))) return false;
        nowGOP = operation;
        checkedOn = Player;
        Send(request);
        return true;
    }

    protected sealed override void Handle(T response)
    {
        if (!response.ResultCode.IsGeneralSuccsess())
        {
            OnRefused();
            ErrorHandle(response.ResultCode);
            return;
        }
        if (DoneAt(response) is { } moment)
        {
            using var entered = GameContext.Current.At(moment).Enter();
            nowGOP!.execute(Player);
        }
        // A request that waited for a reconnect was checked on records that have been replaced since.
        else if (Player == checkedOn) nowGOP!.ApplyAsChecked(Player);
        else nowGOP!.execute(Player);
        connectionController.UpdateChestList();
        OnSuccess(response);
    }

    /// <summary>When the server did it, for an operation whose price follows the time; <c>null</c> for others.</summary>
    protected virtual DateTime? DoneAt(T response) => null;

    /// <summary>The server has refused; not called when the client's own check fails.</summary>
    protected virtual void OnRefused() => connectionController.UpdateChestList();
}
