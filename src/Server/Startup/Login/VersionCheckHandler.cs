namespace ZarnGame.Server;

/// <summary>Every version is accepted: a client compares versions through the meta files before it connects, and the login does so again.</summary>
public sealed class VersionCheckHandler : ConnectionRequestHandler<VersionCheckRequest, VersionCheckResponse>
{
    protected override GameOPResultCode? Handle(VersionCheckRequest request, Reply<VersionCheckResponse> reply)
    {
        reply.Response.Result = VersionCheckResultCode.Succeed;
        return GameOPResultCode.Success;
    }
}
