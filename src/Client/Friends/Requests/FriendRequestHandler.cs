namespace ZarnGame.Client;

/// <summary>What the requests about friends share: a refusal shows its text, and a success refreshes the screens.</summary>
public abstract class FriendRequestHandler<T>(Action<T>? callback) : TemplateRequestAndResponseHandler<T>(callback) where T : ResponseBase
{
    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void Handle(T response)
    {
        base.Handle(response);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Friends);
    }
}
