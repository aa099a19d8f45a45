/*
 * Asks for either the board of a shopping activity or its replay list. The two constructors match
 * the two cases.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionShopActLeaderboardRequest : RequestBase
{
    [ProtoMember(1)] public GetUnionShopActLeaderboardRequestType requestType;
    [ProtoMember(10)] public int activityKey;
    [ProtoMember(20)] public int startIndex;
    [ProtoMember(30)] public GetUnionActivityReplayListRequest? replayRequest;

    public GetUnionShopActLeaderboardRequest() { }

    /// <summary>
    /// It leaves replayRequest null, so a request for replays goes through the other constructor.
    /// </summary>
    public GetUnionShopActLeaderboardRequest(int activityKey, int startIndex, GetUnionShopActLeaderboardRequestType requestType) =>
        (this.activityKey, this.startIndex, this.requestType) = (activityKey, startIndex, requestType);

    /// <summary>
    /// Sets the type itself, so payload and type agree. The message's own startIndex stays 0; the
    /// one for replays is inside the payload.
    /// </summary>
    public GetUnionShopActLeaderboardRequest(int activityKey, GetUnionActivityReplayListRequest replayRequest) =>
        (this.activityKey, this.replayRequest, requestType) = (activityKey, replayRequest, GetUnionShopActLeaderboardRequestType.GetShopActReplayList);

    public override int Code => (int)RelayOperationCode.GetUnionShopActLeaderboardOperation;
}
