/*
 * Request for the room in which a given player can be watched; it names the player, not a room.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetInspectRoomRequest : RequestBase
{
    [ProtoMember(10)] public string? playerToInspect;

    public GetInspectRoomRequest() { }

    public GetInspectRoomRequest(string? playerToInspect) => this.playerToInspect = playerToInspect;

    public override int Code => (int)RelayOperationCode.GetInspectRoomOperation;
}
