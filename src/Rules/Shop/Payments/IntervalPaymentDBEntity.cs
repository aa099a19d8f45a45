using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A bought step of an interval payment.</summary>
[ProtoContract]
public class IntervalPaymentDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public DateTime buyTime { get; set; }
    [ProtoMember(40)] public string paymentId { get; set; } = "";
    [ProtoMember(50)] public int fromValue { get; set; }
    [ProtoMember(60)] public int toValue { get; set; }
    [ProtoMember(110)] public DateTime startTime { get; set; }
    [ProtoMember(120)] public DateTime endTime { get; set; }
}
