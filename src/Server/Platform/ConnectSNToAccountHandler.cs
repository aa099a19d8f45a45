namespace ZarnGame.Server;

/// <summary>No social network vouches for a token, so no account is found under one.</summary>
public sealed class ConnectSNToAccountHandler : ConnectionRequestHandler<ConnectSNToAccountRequest, ConnectSNToAccountResponse>
{
    protected override GameOPResultCode? Handle(ConnectSNToAccountRequest request, Reply<ConnectSNToAccountResponse> reply) =>
        GameOPResultCode.NoAccountOrPasswordError;
}
