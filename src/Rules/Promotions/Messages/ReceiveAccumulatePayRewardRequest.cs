/*
 * Asks for the accumulated payment reward that excelID names; the response carries the same Code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveAccumulatePayRewardRequest : RequestBase
{
    [ProtoMember(10)] public int excelID;

    public ReceiveAccumulatePayRewardRequest() { }

    public ReceiveAccumulatePayRewardRequest(int excelID) => this.excelID = excelID;

    public override int Code => (int)RelayOperationCode.ReceiveAccumulatePayRewardOperation;
}
