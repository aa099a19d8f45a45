/*
 * Asks to enter the room with a given id, under the code that Test_EnterSpecificRoomResponse
 * shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_EnterSpecificRoomRequest : RequestBase
{
    [ProtoMember(10)] public int roomId;
    [ProtoMember(20)] public string? playerKey;

    public Test_EnterSpecificRoomRequest() { }

    /// <summary>
    /// The key is optional, so a receiver has to expect null.
    /// </summary>
    public Test_EnterSpecificRoomRequest(int roomId, string? playerKey = null)
    {
        this.roomId = roomId;
        this.playerKey = playerKey;
    }

    public override int Code => (int)RelayOperationCode.Test_EnterSpecificRoomOperation;
}
