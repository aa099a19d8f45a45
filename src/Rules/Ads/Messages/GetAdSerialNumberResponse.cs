/*
 * Answers the request of the same operation code with a result and an ad record, which stays null
 * unless given; the empty constructor serves protobuf deserialisation.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAdSerialNumberResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public RewardedAdRecordDBEntity? adRecord;

    public GetAdSerialNumberResponse() { }

    public GetAdSerialNumberResponse(GameOPResultCode result, RewardedAdRecordDBEntity? adRecord = null)
    {
        this.result = result;
        this.adRecord = adRecord;
    }

    public override int Code => (int)RelayOperationCode.GetAdSerialNumberOperation;
}
