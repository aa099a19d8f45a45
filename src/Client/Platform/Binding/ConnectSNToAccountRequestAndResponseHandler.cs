namespace ZarnGame.Client;

/// <summary>Links a social-network user to the account for the friends' leaderboard. The way to log in stays as it is.</summary>
public sealed class ConnectSNToAccountRequestAndResponseHandler(SocialNetToken token, Action<ConnectSNToAccountResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ConnectSNToAccountResponse>(callback)
{
    public override void Send() =>
        Send(new ConnectSNToAccountRequest(new LoginData { PlayerKey = token.UserId, LoginMethod = LoginType.SocialNet, LoginToken = token.TokenString }));

    protected override void OnSuccess(ConnectSNToAccountResponse response)
    {
        var account = Player.playerDBEntity!;
        account.ConnectedSNID_OnlyForSNFriend = response.ConnectedSNID_OnlyForSNFriend ?? "";
        account.LongToken = response.LongToken ?? "";
        account.LongTokenExpireTime = response.expireTime;
    }
}
