/*
 * Asks for the announcements; the operation code says it all.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAnnouncementListRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetAnnouncementListOperation;
}
