/*
 * Answers a CancelMatchmakingRequest with a result code, under the same operation code so that the
 * two belong together.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelMatchmakingResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public CancelMatchmakingResponse() { }

    public CancelMatchmakingResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.CancelMatchmakingOperation;
}
