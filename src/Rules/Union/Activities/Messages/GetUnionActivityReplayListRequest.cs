/*
 * Describes the wanted stretch of the replay list by start and count, and the order to sort it in.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Not a message: the payload of <see cref="GetUnionShopActLeaderboardRequest"/> when it asks for replays.</summary>
[ProtoContract]
public sealed class GetUnionActivityReplayListRequest
{
    [ProtoMember(10)] public int startIndex;
    [ProtoMember(20)] public int listCount;
    [ProtoMember(30)] public UnionActReplaySortType sortingType;

    public GetUnionActivityReplayListRequest() { }

    /// <summary>
    /// With just a start index, listCount is 0 and the order is by time.
    /// </summary>
    public GetUnionActivityReplayListRequest(int startIndex, int listCount = 0, UnionActReplaySortType sortingType = default)
    {
        this.startIndex = startIndex;
        this.listCount = listCount;
        this.sortingType = sortingType;
    }
}

/// <summary>
/// The values are sent as numbers, so a new order needs a new number.
/// </summary>
public enum UnionActReplaySortType
{
    time = 0,
    firstItem = 1,
    secondItem = 2,
    thirdItem = 3,
}
