/*
 * Carries a stretch of the replay list together with its start index and a total count.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Not a message: the replay list inside <see cref="GetUnionShopActLeaderboardResponse"/>.</summary>
[ProtoContract]
public sealed class GetShoppingActReplayListResponse
{
    [ProtoMember(1)] public int startIndex;
    /// <summary>
    /// protobuf-net writes nothing for an empty list, so the reader finds null here and has to
    /// treat both alike.
    /// </summary>
    [ProtoMember(10)] public List<UnionShoppingActMemberRecordDBEntity>? recordList;
    [ProtoMember(20)] public int totalCount;

    public GetShoppingActReplayListResponse() { }

    public GetShoppingActReplayListResponse(int startIndex, List<UnionShoppingActMemberRecordDBEntity>? recordList = null, int totalCount = 0)
    {
        this.startIndex = startIndex;
        this.recordList = recordList;
        this.totalCount = totalCount;
    }
}
