/*
 * Answers an SCAckRequest with a result code alone; the acknowledged step is not repeated.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SCAckResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;

    public SCAckResponse() { }

    public SCAckResponse(GameOPResultCode resultCode) => this.resultCode = resultCode;

    public override int Code => (int)RelayOperationCode.SCAckOperation;
}
