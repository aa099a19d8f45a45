/*
 * Wraps one purchase, renaming or background change of a layout as a protobuf message; editData
 * may be null, which EditPlayerDecoDeckGOP refuses.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EditPlayerDecoDeckRequest : RequestBase
{
    [ProtoMember(10)] public Homeland_EditDeck? editData;

    public EditPlayerDecoDeckRequest() { }

    public EditPlayerDecoDeckRequest(Homeland_EditDeck? editData) => this.editData = editData;

    public override int Code => (int)RelayOperationCode.EditPlayerDecoDeckOperation;
}
