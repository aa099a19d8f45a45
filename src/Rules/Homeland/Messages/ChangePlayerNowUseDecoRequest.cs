/*
 * Brings the edits of one editor visit as a protobuf message, and shares its Code with the
 * response that reports their result.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerNowUseDecoRequest : RequestBase
{
    [ProtoMember(10)] public List<Homeland_EditDataItem>? editData;

    public ChangePlayerNowUseDecoRequest() { }

    public ChangePlayerNowUseDecoRequest(List<Homeland_EditDataItem>? editData) => this.editData = editData;

    public override int Code => (int)RelayOperationCode.ChangePlayerNowUseDecoOperation;
}
