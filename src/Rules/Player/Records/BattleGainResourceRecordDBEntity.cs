using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>What a player gained of one resource in the battles of a day.</summary>
[ProtoContract]
public class BattleGainResourceRecordDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string battleGainResourceId { get; set; } = "";
    [ProtoMember(25)] public FinalRewardType rewardType { get; set; }
    /// <summary>For the kinds of reward that name one.</summary>
    [ProtoMember(27)] public string itemName { get; set; } = "";
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public DateTime culDate { get; set; }
    [ProtoMember(50)] public int intParam { get; set; }
}
