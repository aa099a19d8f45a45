/*
 * Asks to enter a battle room, with an optional password and player key, and is marked for
 * handling in the servant.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterBattleRoomRequest : RequestBase
{
    /// <summary>
    /// The member numbers identify the fields on the wire, so both ends must agree on them.
    /// </summary>
    [ProtoMember(10)] public int RoomID;
    [ProtoMember(20)] public string? enterRoomPassword;
    [ProtoMember(30)] public string? playerKey;

    public EnterBattleRoomRequest() { }

    public EnterBattleRoomRequest(int roomID, string? enterRoomPassword = null, string? playerKey = null)
    {
        RoomID = roomID;
        this.enterRoomPassword = enterRoomPassword;
        this.playerKey = playerKey;
    }

    public override int Code => (int)RelayOperationCode.EnterBattleRoomOperation;
    public override bool HandleRequestInServant => true;
}
