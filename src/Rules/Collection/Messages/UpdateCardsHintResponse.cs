/*
 * Reports the outcome of a card hint update as a bare result code; the card ids are not repeated.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateCardsHintResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public UpdateCardsHintResponse() { }

    public UpdateCardsHintResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.UpdateCardsHintOperation;
}
