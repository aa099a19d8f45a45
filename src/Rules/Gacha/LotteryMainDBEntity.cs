using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One round of the lottery.</summary>
[ProtoContract]
public class LotteryMainDBEntity
{
    /// <summary>The round before has the number before.</summary>
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public string lotteryID { get; set; } = "";
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(21)] public DateTime finishBuyingTime { get; set; }
    [ProtoMember(22)] public DateTime startStreamTime { get; set; }
    [ProtoMember(23)] public DateTime finishStreamTime { get; set; }
    /// <summary>Joined by ":"; empty before the draw.</summary>
    [ProtoMember(50)] public string AllDrawNumber { get; set; } = "";
    [ProtoMember(55)] public int CommissionRate { get; set; }
    [ProtoMember(60)] public int RemainPoolAmount { get; set; }
    [ProtoMember(61)] public int TotalPoolAmount { get; set; }
}
