using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A period that a subscription was paid for.</summary>
[ProtoContract]
public class SubscriptionDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string playerKey { get; set; } = "";
    [ProtoMember(25)] public bool isEnable { get; set; }
    [ProtoMember(30)] public string paymentId { get; set; } = "";
    [ProtoMember(35)] public InAppBillingType billingType { get; set; }
    [ProtoMember(40)] public int paymentKey { get; set; }
    [ProtoMember(50)] public DateTime StartTime { get; set; }
    [ProtoMember(60), EndTime] public DateTime expireTime { get; set; }
    /// <summary>The day of the last daily gift.</summary>
    [ProtoMember(70)] public DateTime lastMonthlyReceiveTime { get; set; }
    /// <summary>The later of two versions of a record counts.</summary>
    [ProtoMember(77)] public DateTime refreshTime { get; set; }
    [ProtoMember(80)] public bool? AutoRenewing { get; set; }
    [ProtoMember(90)] public string OrderId { get; set; } = "";

    /// <summary>The same for all renewals of an order.</summary>
    public string GetPureOrderId() => OrderId.Split("..", 2)[0];

    public GameOPResultCode GetResultCode(DateTime time) =>
        StartTime <= time && time <= expireTime ? GameOPResultCode.Success : GameOPResultCode.Subscription_IsExpire;
}

public enum InAppBillingType
{
    AlwaysSuccess = 0,
    AndroidStore = 1,
    IOSPay = 2,
    PointCardPay = 3,
}
