namespace ZarnGame;

/// <summary>Another person on the explorer's server, who befriends, invites, and writes to them now and then.</summary>
internal sealed class ExplorerNeighbour(TestServer server, SeededRandom random)
{
    public const string Name = "Neighbour";

    private TestClient? client;

    public void Approach(string playerKey)
    {
        if (client is null)
        {
            client = server.LogIn(AccountStage.Veteran);
            client.Change(static data => data.playerDBEntity!.AccountName = Name);
        }
        if (!client.Link.IsConnected) client.Reconnect();
        RequestBase request = random.Next(6) switch
        {
            0 or 1 => new SendAddFriendRequest(playerKey),
            2 => new SendFriendFightRequest(playerKey, fightFair: random.Next(2) == 0),
            3 => new SendMessageRequest([playerKey], MessageChannel.Private, "Hello"),
            4 => new SendMailRequest([playerKey], "Hello", "Shall we play?"),
            _ => new ReplyFriendInviteRequest(playerKey, accectOrRefuse: true),
        };
        // A refusal is fine: they may be no friends yet, or the player may be in a battle.
        client.Ask<ResponseBase>(request);
    }

    /// <summary>Reads what has arrived, as any client does all the time.</summary>
    public void Listen() => client?.TakeEvents<EventBase>();
}
