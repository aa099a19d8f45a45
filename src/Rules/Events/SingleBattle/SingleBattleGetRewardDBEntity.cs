using ProtoBuf;

namespace ZarnGame;

/// <summary>A reward step of a run that a player has been paid.</summary>
[ProtoContract]
public class SingleBattleGetRewardDBEntity
{
    [ProtoMember(10)] public int mainKey { get; set; }
    [ProtoMember(20)] public DateTime getTime { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public int rewardIndex { get; set; }
}
