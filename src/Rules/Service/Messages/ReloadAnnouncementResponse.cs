/*
 * Reports the outcome of reloading the announcements as a result code, without returning the
 * announcements themselves.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReloadAnnouncementResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ReloadAnnouncementResponse() { }

    public ReloadAnnouncementResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ReloadAnnouncementOperation;
}
