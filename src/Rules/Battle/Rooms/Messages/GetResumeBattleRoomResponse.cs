/*
 * Answers a GetResumeBattleRoomRequest with a result code and an optional room setting. The past
 * inputs are not part of it; they come in EnterBattleRoomResponse's resume data.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetResumeBattleRoomResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ZezBattleRoomSetting? roomSetting;

    public GetResumeBattleRoomResponse() { }

    public GetResumeBattleRoomResponse(GameOPResultCode result, ZezBattleRoomSetting? roomSetting = null)
    {
        Result = result;
        this.roomSetting = roomSetting;
    }

    public override int Code => (int)RelayOperationCode.GetResumeBattleRoomOperation;
}
