using ProtoBuf;

namespace ZarnGame;

/// <summary>One thing that a player is given.</summary>
[ProtoContract]
public class SingleFinalRewardData
{
    [ProtoMember(10)] public FinalRewardType rewardType { get; set; }

    /// <summary>Which one of its kind, where kinds name their things.</summary>
    [ProtoMember(20)] public string stringParam { get; set; } = "";

    /// <summary>The same for cards.</summary>
    [ProtoMember(30)] public int intParam { get; set; }
    [ProtoMember(40)] public int quantity { get; set; }
    [ProtoMember(50)] public string fromBuffID { get; set; } = "";
    [ProtoMember(60)] public string fromGachaItemID { get; set; } = "";
    [ProtoMember(70)] public string fromBattleGainResourceID { get; set; } = "";
}
