/*
 * Answers the request of the same operation code with a result and a client record, which stays
 * null unless given; the empty constructor serves protobuf deserialisation.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class FinishRewardedAdResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public ClientRewardAdRecordDBEntity? clientRecord;

    public FinishRewardedAdResponse() { }

    public FinishRewardedAdResponse(GameOPResultCode result, ClientRewardAdRecordDBEntity? clientRecord = null)
    {
        this.result = result;
        this.clientRecord = clientRecord;
    }

    public override int Code => (int)RelayOperationCode.FinishRewardedAdOperation;
}
