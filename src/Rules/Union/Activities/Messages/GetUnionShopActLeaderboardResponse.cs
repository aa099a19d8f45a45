/*
 * Answers GetUnionShopActLeaderboardRequest with either the board or the replay list, and
 * requestType tells the reader which member to look at.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionShopActLeaderboardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(15)] public GetUnionShopActLeaderboardRequestType requestType;
    [ProtoMember(20)] public ShoppingActivityLeaderboardData? shoppingActivityLeaderboardData;
    [ProtoMember(30)] public GetShoppingActReplayListResponse? replayResponse;

    public GetUnionShopActLeaderboardResponse() { }

    /// <summary>
    /// The type isn't set here because GetUnionShopActLeaderboard is zero and so the default. The
    /// leaderboard may be null, as for a refusal.
    /// </summary>
    public GetUnionShopActLeaderboardResponse(GameOPResultCode resultCode, ShoppingActivityLeaderboardData? leaderboard) =>
        (this.resultCode, shoppingActivityLeaderboardData) = (resultCode, leaderboard);

    /// <summary>
    /// Sets the type explicitly, since the default would announce a board.
    /// </summary>
    public GetUnionShopActLeaderboardResponse(GameOPResultCode resultCode, GetShoppingActReplayListResponse replayResponse) =>
        (this.resultCode, this.replayResponse, requestType) = (resultCode, replayResponse, GetUnionShopActLeaderboardRequestType.GetShopActReplayList);

    public override int Code => (int)RelayOperationCode.GetUnionShopActLeaderboardOperation;
}
