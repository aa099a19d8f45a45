namespace ZarnGame.Server;

public sealed class LogInHandler : ConnectionRequestHandler<LogInRequest, LogInResponse>
{
    protected override GameOPResultCode? Handle(LogInRequest request, Reply<LogInResponse> reply) =>
        Get<Logins>().LogIn(request.loginData, reply, login =>
        {
            reply.Response.loginData = login;
            reply.Response.systemDateTime = Now;
        });
}
