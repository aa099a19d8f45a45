using ProtoBuf;

namespace ZarnGame;

/// <summary>A chest's content given as slots.</summary>
[ProtoContract]
public class ChestRewardData
{
    [ProtoMember(10)] public string ChestTypeName { get; set; } = "";
    [ProtoMember(20)] public List<SingleRewardData> Slots { get; set; } = [];
    [ProtoMember(30)] public int ChangeRewardTimeRemain { get; set; }
}
