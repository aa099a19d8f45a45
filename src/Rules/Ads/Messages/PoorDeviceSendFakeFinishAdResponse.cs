/*
 * Returns only a result code, under the operation code of the matching request; the empty
 * constructor serves protobuf deserialisation.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PoorDeviceSendFakeFinishAdResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public PoorDeviceSendFakeFinishAdResponse() { }

    public PoorDeviceSendFakeFinishAdResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.PoorDeviceSendFakeFinishAdOperation;
}
