/*
 * Reply to GetInspectRoomRequest under the same operation code: a result, and the room setting,
 * which stays null unless the caller passes one.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetInspectRoomResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ZezBattleRoomSetting? roomSetting;

    public GetInspectRoomResponse() { }

    public GetInspectRoomResponse(GameOPResultCode result, ZezBattleRoomSetting? roomSetting = null)
    {
        Result = result;
        this.roomSetting = roomSetting;
    }

    public override int Code => (int)RelayOperationCode.GetInspectRoomOperation;
}
