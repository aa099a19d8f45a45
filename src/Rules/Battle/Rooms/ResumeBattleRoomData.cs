using ProtoBuf;

namespace ZarnGame;

/// <summary>What a player needs to rejoin a battle that has started or ended.</summary>
[ProtoContract]
public class ResumeBattleRoomData
{
    [ProtoMember(10, IsRequired = true)] public GameOPResultCode resumeType { get; set; } = GameOPResultCode.EnterRoom_RoomIsNotExist;
    [ProtoMember(30)] public List<PlayerInputActionBase>? pastPIA { get; set; }
    [ProtoMember(40)] public float turnRemainSeconds { get; set; }
    [ProtoMember(50, IsRequired = true)] public int battleRecordKey { get; set; } = -1;
    [ProtoMember(60)] public FinishBattleEvent? storedFinishBattleEvent { get; set; }
}
