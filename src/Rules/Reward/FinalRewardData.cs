using ProtoBuf;

namespace ZarnGame;

/// <summary>What a player is given at once.</summary>
[ProtoContract]
public class FinalRewardData
{
    [ProtoMember(10)] public List<SingleFinalRewardData> rewards { get; set; } = [];
}
