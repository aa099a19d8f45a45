namespace ZarnGame;

public partial class PlayerData
{
    public int MaxFriendNum => PlayerLevelUpExcelManager.Instance.GetDataByLv(playerDBEntity?.AccountLevel ?? 1)?.maxFriendNum ?? 0;

    public bool IsFriendListFull => (friendStatus?.Count ?? 0) >= MaxFriendNum;

    /// <summary>Every status but <see cref="PeerCurrentStatus.Offline"/> counts.</summary>
    public int OnlineFriendCount => friendStatus?.Values.Count(static friend => friend.tinyData?.playerStatus != PeerCurrentStatus.Offline) ?? 0;

    public bool IsFriend(string playerKey) => friendStatus?.ContainsKey(playerKey) == true;

    /// <summary>Those who aren't offline first, otherwise by key.</summary>
    public List<SmallPlayerData> GetFriends() =>
    [
        .. (friendStatus ?? []).Values
            .OrderBy(static friend => friend.tinyData?.playerStatus == PeerCurrentStatus.Offline)
            .ThenBy(static friend => friend.playerKey, StringComparer.Ordinal),
    ];
}
