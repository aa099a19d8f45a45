namespace ZarnGame.Server;

/// <summary>Who is watching which room. Watchers get a room's inputs and emojis, and acknowledge nothing.</summary>
public sealed class Watchers : ServerService, ILogoutHook, IStatusSource
{
    private readonly SortedDictionary<string, int> roomIds = new(StringComparer.Ordinal);

    public List<string> Of(int roomId) => [.. roomIds.Where(watcher => watcher.Value == roomId).Select(static watcher => watcher.Key)];

    /// <summary>Friends and members of the same union may watch each other, unless they are about to fight themselves.</summary>
    /// <param name="isPublic">The battle is open to strangers too.</param>
    public bool MayWatch(Account watcher, string playerKey, bool isPublic = false) =>
        playerKey != watcher.Key && watcher.Player.RoomID < 0 && !Get<MatchQueue>().Contains(watcher.Key)
        && (isPublic || Get<Friendships>().AreFriends(watcher.Key, playerKey)
            || (UnionOf(watcher.Key) is { } union && union == UnionOf(playerKey)));

    public void Add(string playerKey, int roomId)
    {
        roomIds[playerKey] = roomId;
        Server.OnRollback(() => roomIds.Remove(playerKey));
        Server.Presence.AnnounceStatus(playerKey);
    }

    public void Remove(string playerKey)
    {
        if (!roomIds.Remove(playerKey, out int roomId)) return;
        Server.OnRollback(() => roomIds[playerKey] = roomId);
        Server.Presence.AnnounceStatus(playerKey);
    }

    public void RemoveAll(int roomId) => Of(roomId).ForEach(Remove);

    public void OnLoggedOut(Account account) => Remove(account.Key);

    public PeerCurrentStatus? StatusOf(string playerKey) => roomIds.ContainsKey(playerKey) ? PeerCurrentStatus.Inspecting : null;

    private int? UnionOf(string playerKey) => Accounts.SmallDataOf(playerKey)?.unionDBEntity?.UnionKey;
}
