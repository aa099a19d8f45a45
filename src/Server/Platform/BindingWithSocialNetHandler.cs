namespace ZarnGame.Server;

/// <summary>No social network vouches for a token, so no account can be bound to one.</summary>
public sealed class BindingWithSocialNetHandler : RequestHandler<BindingWithSocialNetRequest, BindingWithSocialNetResponse>
{
    protected override GameOPResultCode Handle(BindingWithSocialNetRequest request, BindingWithSocialNetResponse response, Account sender) =>
        GameOPResultCode.NoAccountOrPasswordError;
}
