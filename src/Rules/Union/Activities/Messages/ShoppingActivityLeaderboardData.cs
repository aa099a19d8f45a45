/*
 * Bundles what the board of a shopping activity shows: the activity with its shopping data, the
 * rows of members and unions, and the asking side's own records. It travels inside
 * GetUnionShopActLeaderboardResponse.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShoppingActivityLeaderboardData
{
    [ProtoMember(10)] public UnionActivityDBEntity? activityDBEntity;
    [ProtoMember(20)] public ShoppingActivityDBEntity? shoppingActvityDBEntity;
    [ProtoMember(30)] public List<ShoppingActMemberLeaderboardItem>? memberList;
    [ProtoMember(40)] public List<ShoppingActUnionLeaderboardItem>? unionList;
    /// <summary>
    /// Single records, while a row of memberList can sum several of them through AbsorbData.
    /// </summary>
    [ProtoMember(50)] public List<UnionShoppingActMemberRecordDBEntity>? selfRawRecord;
    /// <summary>
    /// Kept apart from unionList, so the own union's row can be given even if the list doesn't
    /// contain it.
    /// </summary>
    [ProtoMember(60)] public ShoppingActUnionLeaderboardItem? selfUnionRecord;
    [ProtoMember(70)] public int totalTreeCount;

    public ShoppingActivityLeaderboardData() { }

    /// <summary>
    /// Whatever is left out stays null, and the count 0.
    /// </summary>
    public ShoppingActivityLeaderboardData(
        UnionActivityDBEntity? activityDBEntity,
        ShoppingActivityDBEntity? shoppingActvityDBEntity = null,
        List<ShoppingActMemberLeaderboardItem>? memberList = null,
        List<ShoppingActUnionLeaderboardItem>? unionList = null,
        List<UnionShoppingActMemberRecordDBEntity>? selfRawRecord = null,
        ShoppingActUnionLeaderboardItem? selfUnionRecord = null,
        int totalTreeCount = 0)
    {
        this.activityDBEntity = activityDBEntity;
        this.shoppingActvityDBEntity = shoppingActvityDBEntity;
        this.memberList = memberList;
        this.unionList = unionList;
        this.selfRawRecord = selfRawRecord;
        this.selfUnionRecord = selfUnionRecord;
        this.totalTreeCount = totalTreeCount;
    }
}
