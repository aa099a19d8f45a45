/*
 * Delivers lobby notices as an event, with an event code instead of the operation code that
 * requests and responses use.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateDynamicAnnouncementEvent : EventBase
{
    [ProtoMember(10)] public List<AnnouncementDBEntity>? newAnnouncementList;

    /// <summary>
    /// Lets the serializer create the event before it reads the list.
    /// </summary>
    public UpdateDynamicAnnouncementEvent() { }

    public UpdateDynamicAnnouncementEvent(List<AnnouncementDBEntity>? newAnnouncementList) => this.newAnnouncementList = newAnnouncementList;

    public override int Code => (int)RelayEventCode.UpdateDynamicAnnouncementEvent;
}
