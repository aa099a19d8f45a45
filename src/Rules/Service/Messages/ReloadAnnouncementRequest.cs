/*
 * Asks for the announcements to be reloaded; it needs no parameters.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReloadAnnouncementRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.ReloadAnnouncementOperation;
}
