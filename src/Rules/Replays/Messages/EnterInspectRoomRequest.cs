/*
 * Request to watch the battle in a room, sent under the operation code that its response also
 * uses. The constructor demands only the room id; both player keys may stay null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterInspectRoomRequest : RequestBase
{
    [ProtoMember(10)] public int roomId;
    [ProtoMember(20)] public string? watcheePlayerKey;
    [ProtoMember(30)] public string? urPlayerKey;

    public EnterInspectRoomRequest() { }

    public EnterInspectRoomRequest(int roomId, string? watcheePlayerKey = null, string? urPlayerKey = null)
    {
        this.roomId = roomId;
        this.watcheePlayerKey = watcheePlayerKey;
        this.urPlayerKey = urPlayerKey;
    }

    public override int Code => (int)RelayOperationCode.EnterInspectRoomOperation;
}
