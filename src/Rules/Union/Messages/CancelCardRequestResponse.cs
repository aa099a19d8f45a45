/*
 * Answers CancelCardRequestRequest with a result code and does not repeat the record key that was
 * sent.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelCardRequestResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public CancelCardRequestResponse() { }

    public CancelCardRequestResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.CancelCardRequestOperation;
}
