namespace ZarnGame.Server;

/// <summary>No account is ever bound to a social network; see <see cref="BindingWithSocialNetHandler"/>.</summary>
public sealed class GetPreviusBindingAccountDataHandler : RequestHandler<GetPreviusBindingAccountDataRequest, GetPreviusBindingAccountDataResponse>
{
    protected override GameOPResultCode Handle(GetPreviusBindingAccountDataRequest request, GetPreviusBindingAccountDataResponse response, Account sender) =>
        GameOPResultCode.NoAccountOrPasswordError;
}
