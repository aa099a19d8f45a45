/*
 * Reports the outcome of creating a gift event as a result code; the codes themselves aren't
 * returned here.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CreateGiftEventResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public CreateGiftEventResponse() { }

    public CreateGiftEventResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.CreateGiftEventOperation;
}
