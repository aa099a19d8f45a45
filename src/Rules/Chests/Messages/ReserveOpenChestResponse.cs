/*
 * Returns only the result of queueing a chest. The start time that the chest was given isn't part
 * of it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReserveOpenChestResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;

    public ReserveOpenChestResponse() { }

    public ReserveOpenChestResponse(GameOPResultCode resultCode) => this.resultCode = resultCode;

    public override int Code => (int)RelayOperationCode.ReserveOpenChestOperation;
}
