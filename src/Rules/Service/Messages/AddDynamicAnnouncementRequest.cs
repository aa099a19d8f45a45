/*
 * Carries the announcement that the receiver is asked to add, as a whole entity; the constructor
 * also accepts null and stores it unchanged.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class AddDynamicAnnouncementRequest : RequestBase
{
    [ProtoMember(10)] public AnnouncementDBEntity? passInDBEntity;

    public AddDynamicAnnouncementRequest() { }

    public AddDynamicAnnouncementRequest(AnnouncementDBEntity? passInDBEntity) => this.passInDBEntity = passInDBEntity;

    public override int Code => (int)RelayOperationCode.AddDynamicAnnouncementOperation;
}
