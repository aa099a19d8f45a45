/*
 * Sends an ad's serial number and an optional token type; the response uses the same operation
 * code, and the empty constructor serves protobuf deserialisation.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishRewardedAdRequest : RequestBase
{
    [ProtoMember(10)] public int serialNumber;
    [ProtoMember(20)] public string? tokenType;

    public FinishRewardedAdRequest() { }

    public FinishRewardedAdRequest(int serialNumber, string? tokenType = null)
    {
        this.serialNumber = serialNumber;
        this.tokenType = tokenType;
    }

    public override int Code => (int)RelayOperationCode.FinishRewardedAdOperation;
}
