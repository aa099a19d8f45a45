/*
 * Answers an EnterBattleRoomRequest with a result code and, where given, the room's setting and
 * the data for resuming a battle. Both are optional, so a reader must expect null in either.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterBattleRoomResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ZezBattleRoomSetting? roomSetting;
    [ProtoMember(30)] public ResumeBattleRoomData? resumeData;

    public EnterBattleRoomResponse() { }

    public EnterBattleRoomResponse(GameOPResultCode result, ZezBattleRoomSetting? roomSetting = null, ResumeBattleRoomData? resumeData = null)
    {
        Result = result;
        this.roomSetting = roomSetting;
        this.resumeData = resumeData;
    }

    public override int Code => (int)RelayOperationCode.EnterBattleRoomOperation;
}
