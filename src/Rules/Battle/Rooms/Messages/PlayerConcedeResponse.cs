/*
 * Answers a PlayerConcedeRequest with a result code alone, under the operation code that the two
 * share.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerConcedeResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public PlayerConcedeResponse() { }

    public PlayerConcedeResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.PlayerConcedeOperation;
}
