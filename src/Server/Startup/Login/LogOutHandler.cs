/*
 * Hands the connection to the server's presence to log it out, and answers with success.
 */
namespace ZarnGame.Server;

public sealed class LogOutHandler : ConnectionRequestHandler<LogOutRequest, LogOutResponse>
{
    protected override GameOPResultCode? Handle(LogOutRequest request, Reply<LogOutResponse> reply)
    {
        Server.Presence.LogOut(reply.Connection);
        return GameOPResultCode.Success;
    }
}
