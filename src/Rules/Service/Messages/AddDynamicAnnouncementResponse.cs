/*
 * Reports the outcome of adding an announcement as a result code alone, under the same operation
 * code as the request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class AddDynamicAnnouncementResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public AddDynamicAnnouncementResponse() { }

    public AddDynamicAnnouncementResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.AddDynamicAnnouncementOperation;
}
