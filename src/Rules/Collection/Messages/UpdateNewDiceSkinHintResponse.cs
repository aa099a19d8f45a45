/*
 * Reports the outcome of a dice skin hint update as a result code, under the same operation code
 * as the request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateNewDiceSkinHintResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public UpdateNewDiceSkinHintResponse() { }

    public UpdateNewDiceSkinHintResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.UpdateNewDiceSkinHintOperation;
}
