/*
 * Sums a member's records of a shopping activity into one row. The first record goes through the
 * constructor, and further ones are added with AbsorbData. A member without records gets a row
 * from GetEmptyRecord instead.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A member's row on the shopping activity's board. Score and rank are -2 for a member who has not played.</summary>
[ProtoContract]
public class ShoppingActMemberLeaderboardItem
{
    [ProtoMember(30)] public string MemberKey { get; set; } = "";
    [ProtoMember(35)] public string unionActivityExcelId { get; set; } = "";
    [ProtoMember(40)] public string shoppingActivityTargetId { get; set; } = "";
    [ProtoMember(60)] public int firstItemQuantity { get; set; }
    [ProtoMember(70)] public int secondItemQuantity { get; set; }
    [ProtoMember(80)] public int thirdItemQuantity { get; set; }
    [ProtoMember(90)] public int joinedTimes { get; set; }
    [ProtoMember(110)] public long score { get; set; }
    [ProtoMember(120)] public int rank { get; set; }

    public ShoppingActMemberLeaderboardItem() { }

    /// <summary>
    /// The sums start from 0, so absorbing the record copies its numbers. The rank stays 0 until
    /// the caller sets it.
    /// </summary>
    public ShoppingActMemberLeaderboardItem(UnionShoppingActMemberRecordDBEntity record, string activityExcelId)
    {
        MemberKey = record.MemberKey;
        unionActivityExcelId = activityExcelId;
        shoppingActivityTargetId = record.shoppingActivityTargetId;
        AbsorbData(record);
    }

    /// <summary>
    /// The quantities and joinedTimes stay 0; the -2 marks score and rank alone.
    /// </summary>
    public static ShoppingActMemberLeaderboardItem GetEmptyRecord(string playerKey, string activityExcelId, string targetId) => new()
    {
        MemberKey = playerKey,
        unionActivityExcelId = activityExcelId,
        shoppingActivityTargetId = targetId,
        score = ShoppingActUnionLeaderboardItem.NotJoined,
        rank = ShoppingActUnionLeaderboardItem.NotJoined,
    };

    /// <summary>
    /// Adds to what the row holds: scores of 30 and 20 make 50. It doesn't compare the member or
    /// the target, so the caller must pass matching records. It isn't meant for a row from
    /// GetEmptyRecord, whose score starts at -2.
    /// </summary>
    public void AbsorbData(UnionShoppingActMemberRecordDBEntity record)
    {
        firstItemQuantity += record.firstItemQuantity;
        secondItemQuantity += record.secondItemQuantity;
        thirdItemQuantity += record.thirdItemQuantity;
        joinedTimes += record.joinedTimes;
        score += record.score;
    }
}
