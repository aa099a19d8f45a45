namespace ZarnGame;

public partial class PlayerData
{
    private const int MailsKept = 50;

    public int MaxFriendNum => PlayerLevelUpExcelManager.Instance.GetDataByLv(playerDBEntity?.AccountLevel ?? 1)?.maxFriendNum ?? 0;

    public bool IsFriendListFull => (friendStatus?.Count ?? 0) >= MaxFriendNum;

    /// <summary>Every status but <see cref="PeerCurrentStatus.Offline"/> counts.</summary>
    public int OnlineFriendCount => friendStatus?.Values.Count(static friend => friend.tinyData?.playerStatus != PeerCurrentStatus.Offline) ?? 0;

    /// <summary>Adds a mail that has arrived. The oldest ones make room for it, unless they hold unclaimed rewards.</summary>
    public void AddMail(MailDBEntity mail)
    {
        var box = playerMail ??= [];
        if (!box.TryAdd(mail.Key, mail)) return;
        foreach (var old in box.Values.SkipLast(MailsKept).Where(static old => !old.HasUnclaimedRewards).ToList()) box.Remove(old.Key);
    }

    public bool IsFriend(string playerKey) => friendStatus?.ContainsKey(playerKey) == true;

    /// <summary>Those who aren't offline first, otherwise by key.</summary>
    public List<SmallPlayerData> GetFriends() =>
    [
        .. (friendStatus ?? []).Values
            .OrderBy(static friend => friend.tinyData?.playerStatus == PeerCurrentStatus.Offline)
            .ThenBy(static friend => friend.playerKey, StringComparer.Ordinal),
    ];
}
