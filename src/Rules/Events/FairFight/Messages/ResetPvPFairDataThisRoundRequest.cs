/*
 * Requests a reset of a fair-fight round, carrying only adKey and isRewarded, which is false
 * unless the caller passes true. It names no player or round.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ResetPvPFairDataThisRoundRequest : RequestBase
{
    [ProtoMember(30)] public int adKey;
    [ProtoMember(40)] public bool isRewarded;

    public ResetPvPFairDataThisRoundRequest() { }

    public ResetPvPFairDataThisRoundRequest(int adKey, bool isRewarded = false)
    {
        this.adKey = adKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.ResetPvPFairDataThisRoundOperation;
}
