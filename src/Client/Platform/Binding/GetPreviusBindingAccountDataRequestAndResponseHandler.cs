namespace ZarnGame.Client;

/// <summary>Looks up the account that is bound to a social-network user, and offers to bind this one.</summary>
public sealed class GetPreviusBindingAccountDataRequestAndResponseHandler(string userSNID, Action<GetPreviusBindingAccountDataResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetPreviusBindingAccountDataResponse>(callback)
{
    public override void Send() => Send(new GetPreviusBindingAccountDataRequest(userSNID));

    protected override void Handle(GetPreviusBindingAccountDataResponse response)
    {
        var isUnbound = response.Result == GameOPResultCode.NoAccountOrPasswordError;
        if ((isUnbound || Accept(response.Result)) && Screens.PopupDirectly<SocialNetBindingPanel>() is { } popup)
            popup.InitData(isUnbound ? null : response.retData);
    }
}
