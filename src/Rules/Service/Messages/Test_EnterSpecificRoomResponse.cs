/*
 * Answers Test_EnterSpecificRoomRequest with a result code, the room's settings and the data for
 * resuming a battle.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_EnterSpecificRoomResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ZezBattleRoomSetting? roomSetting;
    [ProtoMember(30)] public ResumeBattleRoomData? resumeData;

    public Test_EnterSpecificRoomResponse() { }

    /// <summary>
    /// The two objects are optional independently of each other, so a reader has to check each for
    /// null.
    /// </summary>
    public Test_EnterSpecificRoomResponse(GameOPResultCode result, ZezBattleRoomSetting? roomSetting = null, ResumeBattleRoomData? resumeData = null)
    {
        Result = result;
        this.roomSetting = roomSetting;
        this.resumeData = resumeData;
    }

    public override int Code => (int)RelayOperationCode.Test_EnterSpecificRoomOperation;
}
