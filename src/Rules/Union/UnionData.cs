using ProtoBuf;

namespace ZarnGame;

/// <summary>A union with its members, chat and requests. Without a record it stands for no union.</summary>
[ProtoContract]
public class UnionData
{
    [ProtoMember(10)] public UnionDBEntity? unionDB;
    /// <summary>By player.</summary>
    [ProtoMember(20)] public Dictionary<string, UnionMemberData> unionMembers = [];
    /// <summary>Players who want to join.</summary>
    [ProtoMember(30)] public HashSet<string> pendingMember = [];
    [ProtoMember(40)] public Dictionary<int, UnionLogData> unionLogData = [];
    [ProtoMember(50)] public Dictionary<int, UnionAskingCardDBEntity> askingCards = [];
    /// <summary>How many cards each player has given to each request.</summary>
    [ProtoMember(60)] public Dictionary<int, Dictionary<string, int>> donateRecord = [];
    [ProtoMember(70)] public Dictionary<int, UnionOwnedSharedGiftDBEntity> sharedGifts = [];
    /// <summary>Who has taken each gift.</summary>
    [ProtoMember(75)] public Dictionary<int, HashSet<string>> receiveShareGiftRecord = [];
    [ProtoMember(100)] public UnionShoppingActivityRecordDBEntity? currentShopActUnionRecord;
    /// <summary>By player.</summary>
    [ProtoMember(110)] public Dictionary<string, List<UnionShoppingActMemberRecordDBEntity>>? currentShopActMemberRecord;
    /// <summary>The members who have fought in each current activity, by the run's key.</summary>
    [ProtoMember(120)] public Dictionary<int, HashSet<string>>? activityFighters;

    public bool hasUnionData => unionDB != null;

    public int OnlineMemberCount => unionMembers.Values.Count(static member =>
        member.memberTinyData?.playerStatus is not (null or PeerCurrentStatus.Unknown or PeerCurrentStatus.Offline));

    public bool IsFull => unionMembers.Count >= GameDefinitions.Instance.MAX_UNION_MEMBER;

    /// <summary>How many copies the player has given to the request.</summary>
    public int DonatedCount(int requestKey, string playerKey) => donateRecord.GetValueOrDefault(requestKey)?.GetValueOrDefault(playerKey) ?? 0;

    public void NoteGiftTaken(int giftKey, string playerKey) =>
        receiveShareGiftRecord[giftKey] = [.. receiveShareGiftRecord.GetValueOrDefault(giftKey) ?? [], playerKey];

    /// <summary>The union's score and donations are the sums of its members'.</summary>
    public void RefreshCumulatedData()
    {
        if (unionDB == null) return;
        unionDB.Score = unionMembers.Values.Sum(static member => member.memberTinyData?.ELO ?? 0);
        unionDB.DonationPoint = unionMembers.Values.Sum(static member => member.memberDBEntity?.TotalDonatePoint ?? 0);
    }

    /// <summary>The union and its members, without the rest.</summary>
    public UnionData GetTinyCloneData() => new() { unionDB = unionDB, unionMembers = unionMembers, pendingMember = pendingMember };

    public string GetCountDebugString() =>
        $"unionMembers:{unionMembers.Count}, pendingMember:{pendingMember.Count}, unionLogData:{unionLogData.Count}, askingCards:{askingCards.Count}, "
        + $"donateRecord:{donateRecord.Count}, sharedGifts:{sharedGifts.Count}, receiveShareGiftRecord:{receiveShareGiftRecord.Count}, "
        + $"currentShopActMemberRecord:{currentShopActMemberRecord?.Count ?? 0}";
}
