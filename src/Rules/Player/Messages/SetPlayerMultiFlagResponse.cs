/*
 * Reports the outcome of SetPlayerMultiFlagRequest as one result code, under the operation code of
 * that request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SetPlayerMultiFlagResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public SetPlayerMultiFlagResponse() { }

    public SetPlayerMultiFlagResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.SetPlayerMultiFlagOperation;
}
