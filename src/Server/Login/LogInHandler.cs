/*
 * Notes the client's session on the connection, then leaves the login to Logins, which gets a
 * callback that fills in the response.
 */
namespace ZarnGame.Server;

public sealed class LogInHandler : ConnectionRequestHandler<LogInRequest, LogInResponse>
{
    protected override GameOPResultCode? Handle(LogInRequest request, Reply<LogInResponse> reply)
    {
        reply.Connection.RequestSession = request.requestSession;
        return Get<Logins>().LogIn(request.loginData, reply, login =>
        {
            reply.Response.loginData = login;
            reply.Response.systemDateTime = Now;
            // Zero counts as having no session.
            reply.Response.knowsRequestSession = request.requestSession != 0;
        });
    }
}
