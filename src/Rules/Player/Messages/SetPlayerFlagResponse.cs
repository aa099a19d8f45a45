/*
 * Answers SetPlayerFlagRequest with a result code only, so the flag's value is not sent back.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SetPlayerFlagResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public SetPlayerFlagResponse() { }

    public SetPlayerFlagResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.SetPlayerFlagOperation;
}
