/*
 * Asks for fair-fight data by occurrence key and board, with requestType choosing between the
 * current data and the reward. Code is the same as the response's.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetCurrentPvPFairDataInfoRequest : RequestBase
{
    [ProtoMember(10)] public GetPvPFairDataRequestType requestType;
    [ProtoMember(20)] public int fairFightMainKey;
    [ProtoMember(30)] public ELeaderBoardTarget leaderboardTarget;

    public GetCurrentPvPFairDataInfoRequest() { }

    /// <summary>
    /// Takes requestType last, although it has the lowest member number.
    /// </summary>
    public GetCurrentPvPFairDataInfoRequest(int fairFightMainKey, ELeaderBoardTarget leaderboardTarget, GetPvPFairDataRequestType requestType) =>
        (this.fairFightMainKey, this.leaderboardTarget, this.requestType) = (fairFightMainKey, leaderboardTarget, requestType);

    public override int Code => (int)RelayOperationCode.GetCurrentPvPFairDataInfoOperation;
}
