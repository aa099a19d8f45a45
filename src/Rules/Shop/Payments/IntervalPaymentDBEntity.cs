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
    [ProtoMember(120), EndTime] public DateTime endTime { get; set; }

    /// <summary>A step bought now. A season is the running occurrence: the event's table row has only the dates of its first one.</summary>
    public static IntervalPaymentDBEntity CreateFairData(IntervalPaymentExcelEntity step, PvPFairFightEventMainDBEntity fairEvent)
    {
        var now = TimeControl.GetNowTime();
        var (start, end) = step.periodPaymentType switch
        {
            EIntervalPaymentType.FairFightDaily => (now.Date, now.Date.AddDays(1).AddSeconds(-1)),
            EIntervalPaymentType.FairFightSeason => (fairEvent.startTime, fairEvent.finishEventTime),
            _ => (now, now),
        };
        return new() { paymentId = step.paymentId, fromValue = step.fromValue, toValue = step.toValue, buyTime = now, startTime = start, endTime = end };
    }
}
