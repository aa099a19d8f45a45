/*
 * Confirms a SendNotifyStateChangeRequest with a result code and no further data, under the
 * operation code that both messages share.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendNotifyStateChangeResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public SendNotifyStateChangeResponse() { }

    public SendNotifyStateChangeResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.SendNotifyStateChangeOperation;
}
