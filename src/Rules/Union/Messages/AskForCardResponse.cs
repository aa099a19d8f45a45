/*
 * Reports how AskForCardRequest went; unlike UnionCard_AskCardResponse, it brings no record of the
 * request back.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class AskForCardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public AskForCardResponse() { }

    public AskForCardResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.AskForCardOperation;
}
