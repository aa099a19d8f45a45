namespace ZarnGame.Server;

/// <summary>Who is whose friend. A client's friend list is built from here, and sent again when a friend's status changes.</summary>
public sealed class Friendships : RecordTable<int, FriendDBEntity>, IPlayerDataHook, IStatusHook
{
    public Friendships() : base("friends")
    {
        Index("player1", static pair => pair.Player1_Key);
        Index("player2", static pair => pair.Player2_Key);
    }

    /// <summary>The keys of a player's friends, oldest friendship first.</summary>
    public List<string> Of(string playerKey) => PairsOf(playerKey).ConvertAll(pair => pair.FriendOf(playerKey));

    public bool AreFriends(string one, string other) => Between(one, other) != null;

    /// <summary>The friendship, free to be changed; <c>null</c> if they aren't friends.</summary>
    public FriendDBEntity? Between(string one, string other) =>
        FindAll($"WHERE (player1 = {one} AND player2 = {other}) OR (player1 = {other} AND player2 = {one})").FirstOrDefault();

    /// <summary>Makes two players friends, without telling their clients.</summary>
    public void Add(string one, string other)
    {
        var key = NextKey();
        Put(key, new FriendDBEntity { Key = key, Player1_Key = one, Player2_Key = other });
    }

    /// <summary>The friend list as the player's client holds it.</summary>
    public Dictionary<string, SmallPlayerData> ListOf(string playerKey)
    {
        Dictionary<string, SmallPlayerData> list = [];
        foreach (var pair in PairsOf(playerKey))
        {
            var friend = Accounts.SmallDataOf(pair.FriendOf(playerKey))!;
            friend.tinyData!.haveNewMessage = pair.HasNewMessageFor(playerKey);
            list[friend.playerKey] = friend;
        }
        return list;
    }

    public void SendList(string playerKey)
    {
        if (Server.Presence.IsOnline(playerKey)) Server.Send(playerKey, new GetFriendListEvent(GameOPResultCode.Success, ListOf(playerKey)));
    }

    /// <summary>Call it when something changes that lists show of these players. Changes of their status are sent anyway.</summary>
    public void SendToFriendsOf(params IEnumerable<string> playerKeys)
    {
        foreach (var friend in playerKeys.SelectMany(Of).ToHashSet()) SendList(friend);
    }

    public void AddToPlayerData(Account account, PlayerData view) => view.friendStatus = ListOf(account.Key);

    public void OnStatusChanged(string playerKey, PeerCurrentStatus status) => SendToFriendsOf(playerKey);

    private List<FriendDBEntity> PairsOf(string playerKey) => PeekAll($"WHERE player1 = {playerKey} OR player2 = {playerKey} ORDER BY key");
}
