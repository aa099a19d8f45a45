/*
 * Sends changed union settings. The isEditName flag tells the receiver about a name edit and is
 * false by default, so a rename has to set it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EditUnionSettingRequest : RequestBase
{
    [ProtoMember(10)] public UnionDBEntity? unionDBData;
    [ProtoMember(20)] public bool isEditName;

    public EditUnionSettingRequest() { }

    public EditUnionSettingRequest(UnionDBEntity? unionDBData, bool isEditName = false)
    {
        this.unionDBData = unionDBData;
        this.isEditName = isEditName;
    }

    public override int Code => (int)RelayOperationCode.EditUnionSettingOperation;
}
