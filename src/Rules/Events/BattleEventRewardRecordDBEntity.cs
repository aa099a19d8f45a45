using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's rewards in a battle event.</summary>
[ProtoContract]
public class BattleEventRewardRecordDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int eventRecordKey { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public string rewardId { get; set; } = "";
    /// <summary>The number of rewards so far.</summary>
    [ProtoMember(50)] public int intParam { get; set; }
}
