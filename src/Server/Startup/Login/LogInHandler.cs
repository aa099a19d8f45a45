/*
 * Passes a login to Logins, which calls the lambda to fill in the response, first with the login
 * method only and again on success.
 */
namespace ZarnGame.Server;

public sealed class LogInHandler : ConnectionRequestHandler<LogInRequest, LogInResponse>
{
    protected override GameOPResultCode? Handle(LogInRequest request, Reply<LogInResponse> reply)
    {
        // A connection that is already logged in keeps its session values, since LogIn refuses the
        // request.
        if (reply.Connection.PlayerKey == null)
        {
            reply.Connection.RequestSession = request.requestSession;
            reply.Connection.ForgottenUpTo = request.lastSentId;
        }
        return Get<Logins>().LogIn(request.loginData, reply, login =>
        {
            reply.Response.loginData = login;
            reply.Response.systemDateTime = Now;
            reply.Response.knowsRequestSession = request.requestSession != 0;
        });
    }
}
