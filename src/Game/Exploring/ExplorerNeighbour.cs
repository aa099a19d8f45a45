namespace ZarnGame.Game;

/// <summary>Another person on the explorer's server, who befriends, invites, writes, joins the same union, and accepts every battle.</summary>
internal sealed class ExplorerNeighbour(TestServer server, SeededRandom random)
{
    public const string Name = "Neighbour";

    private TestFighter? fighter;

    public string InvitationCode => Wake().Player.invitationCode;

    /// <summary>Makes them friends without asking.</summary>
    public void Befriend(string playerKey)
    {
        var client = Wake();
        server.Run(() =>
        {
            server.Get<Friendships>().Add(playerKey, client.Key);
            server.Get<Friendships>().SendList(playerKey);
        });
    }

    public void Approach(string playerKey)
    {
        var client = Wake();
        var unionKey = UnionOf(playerKey);
        RequestBase request = random.Next(10) switch
        {
            0 or 1 => new SendAddFriendRequest(playerKey),
            2 or 3 => new SendFriendFightRequest(playerKey, fightFair: random.Next(2) == 0),
            4 => new SendMessageRequest([playerKey], MessageChannel.Private, random.Next(2) == 0 ? "Hello" : MakeLink()),
            5 => new SendMailRequest([playerKey], "Hello", "Shall we play?"),
            6 => new ReplyFriendInviteRequest(playerKey, accectOrRefuse: true),
            _ when client.Data.UnionKey != unionKey => new JoinUnionRequest(unionKey, "May I join?"),
            _ => new UnionCard_AskCardRequest(client.Data.playerCard!.Keys.First()),
        };
        // A refusal is fine: they may be no friends yet, or the player may be in a battle.
        client.Ask<ResponseBase>(request);
    }

    /// <summary>Looks for a battle, which friends may watch. A refusal means that there is one already.</summary>
    public void Fight()
    {
        var client = Wake();
        client.Ask<ResponseBase>(new StartMatchmakingRequest(client.Data.playerDeck!.Keys.First(), EGameMode.PvP, []));
    }

    public void Join(string playerKey) => Wake().Ask<ResponseBase>(new JoinUnionRequest(UnionOf(playerKey), "May I join?"));

    /// <summary>After this, the union's chat has a line whose writer is no member any more.</summary>
    public void LeaveUnion()
    {
        var client = Wake();
        client.Ask<ResponseBase>(new AddUnionLogRequest(new UnionChatLogData("Farewell")));
        client.Ask<ResponseBase>(new LeaveUnionRequest(client.Key));
    }

    /// <summary>To a deck, a replay, a union or a friendship; the replay may not exist.</summary>
    public string MakeLink()
    {
        var account = Wake().Player;
        return server.Run(() => random.Next(4) switch
        {
            0 => UrlBuildAndParse.GenerateShareDeckURL([new() { cardID = 1011 }, new() { cardID = 8 }], ""),
            1 => UrlBuildAndParse.GenerateShareReplayURL(new() { key = 1, arenaLv = 1, gameMode = EGameMode.PvP }, EReplayListType.Self, ""),
            2 => UrlBuildAndParse.GenerateInviteToUnionURL(unionKey: 1, account.PlayerKey, ""),
            _ => UrlBuildAndParse.GenerateInvitationCodeURL(account.PlayerKey, account.invitationCode, ""),
        });
    }

    /// <summary>Reads what has arrived, as any client does all the time.</summary>
    public void Listen()
    {
        if (fighter?.Client is not { Link.IsConnected: true } client) return;
        foreach (var arrived in client.TakeEvents<EventBase>())
        {
            if (arrived is SendFriendFightEvent invitation) client.Send(new ReplyFriendFightInviteRequest(invitation.inviteRoomID, accectOrRefuse: true));
            if (arrived is FriendFightWaitingRoomEvent { friendRoomId: > 0 and var room })
                client.Send(new StartMatchmakingRequest(client.Data.playerDeck!.Keys.First(), EGameMode.PvPFreindFight, [$"{room}"]));
        }
    }

    private int UnionOf(string playerKey) => server.Run(() => server.Server.Accounts[playerKey].Data.UnionKey);

    private TestClient Wake()
    {
        if (fighter is null)
        {
            fighter = new TestFighter(server, server.LogIn(AccountStage.WeekOld));
            fighter.Client.Change(static data => data.playerDBEntity!.AccountName = Name);
        }
        else if (!fighter.Client.Link.IsConnected) fighter.Resume();
        return fighter.Client;
    }
}
