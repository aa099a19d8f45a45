/*
 * Asks about a battle room to resume, by room and player key. Unlike EnterBattleRoomRequest, it
 * takes no password and sets EndsWithConnection instead of HandleRequestInServant.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetResumeBattleRoomRequest : RequestBase
{
    [ProtoMember(10)] public int RoomID;
    [ProtoMember(30)] public string? playerKey;

    public GetResumeBattleRoomRequest() { }

    public GetResumeBattleRoomRequest(int roomID, string? playerKey = null)
    {
        RoomID = roomID;
        this.playerKey = playerKey;
    }

    public override int Code => (int)RelayOperationCode.GetResumeBattleRoomOperation;
    public override bool EndsWithConnection => true;
}
