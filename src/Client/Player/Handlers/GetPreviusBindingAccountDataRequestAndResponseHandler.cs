namespace ZarnGame;

/// <summary>Looks up the account bound to a social-network id and passes it to <paramref name="offerBinding"/>; <c>null</c> if there is none.</summary>
public sealed class GetPreviusBindingAccountDataRequestAndResponseHandler(
    string userSNID,
    Action<GetPreviusBindingAccountDataResponse>? callback,
    Action<PlayerDBEntity?> offerBinding)
    : TemplateRequestAndResponseHandler<GetPreviusBindingAccountDataResponse>(callback)
{
    public override void Send() => Send(new GetPreviusBindingAccountDataRequest(userSNID));

    protected override void Handle(GetPreviusBindingAccountDataResponse response)
    {
        if (response.Result == GameOPResultCode.NoAccountOrPasswordError) offerBinding(null);
        else if (Accept(response.Result)) offerBinding(response.retData);
    }
}
