/*
 * Carries one battle event for one player as a protobuf contract, with that player's reward
 * records and the start and end of the run.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A battle event that a player takes part in.</summary>
[ProtoContract]
public class BattleEventData
{
    [ProtoMember(10)] public int eventId { get; set; }
    [ProtoMember(20)] public string playerKey { get; set; } = "";
    [ProtoMember(30)] public List<BattleEventRewardRecordDBEntity> eventRewardRecords { get; set; } = [];
    [ProtoMember(40)] public DateTime startTime { get; set; }
    [ProtoMember(50), EndTime] public DateTime endTime { get; set; }
}
