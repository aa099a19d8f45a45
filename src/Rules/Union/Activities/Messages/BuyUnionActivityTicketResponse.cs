/*
 * Answers BuyUnionActivityTicketRequest with a result code alone; the new record isn't part of it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BuyUnionActivityTicketResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;

    public BuyUnionActivityTicketResponse() { }

    public BuyUnionActivityTicketResponse(GameOPResultCode resultCode) => this.resultCode = resultCode;

    public override int Code => (int)RelayOperationCode.BuyUnionActivityTicketOperation;
}
