namespace ZarnGame.Server;

/// <summary>The same as a login, which creates the account if there is none.</summary>
public sealed class RegisterHandler : ConnectionRequestHandler<RegisterRequest, RegisterResponse>
{
    protected internal override bool ServesStrangers => true;

    protected override GameOPResultCode? Handle(RegisterRequest request, Reply<RegisterResponse> reply) =>
        Get<Logins>().LogIn(request.loginData, reply, login => reply.Response.loginData = login);
}
