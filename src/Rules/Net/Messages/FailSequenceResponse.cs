using ProtoBuf;

namespace Morvia.Core.Relay.Operations;

/// <summary>Asks the client to resend the requests with ids after this response's own, up to and including <see cref="startOPId"/>.</summary>
[ProtoContract]
public sealed class FailSequenceResponse : ResponseBase
{
    [ProtoMember(10)] public int startOPId;

    public FailSequenceResponse() { }

    public FailSequenceResponse(int startOPId) => this.startOPId = startOPId;

    public override int Code => (int)RelayOperationCode.FailSequenceOperation;
}
