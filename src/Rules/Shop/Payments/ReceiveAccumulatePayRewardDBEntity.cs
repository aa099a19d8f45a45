using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A reward taken for what a player has paid so far.</summary>
[ProtoContract]
public class ReceiveAccumulatePayRewardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int excelId { get; set; }
    [ProtoMember(40)] public string idInStr { get; set; } = "";
    [ProtoMember(50)] public DateTime receiveRewardTime { get; set; }
}
