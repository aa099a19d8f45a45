using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A product that the store sells.</summary>
[ProtoContract]
public class PaymentExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string paymentId { get; init; } = "";
    [ProtoMember(10)] public string itemId { get; init; } = "";
    [ProtoMember(15)] public int sequence { get; init; }
    [ProtoMember(20)] public PaymentPriceType priceType { get; init; }
    [ProtoMember(30)] public float cashPaid { get; init; }
    [ProtoMember(35)] public float cashPaidInUSD { get; init; }
    [ProtoMember(40)] public EPaymentType paymentType { get; init; }
    [ProtoMember(50)] public int DaysForPeriod { get; init; }

    public override string ID => paymentId;
}

public sealed class PaymentExcelManager : ExcelManager<PaymentExcelManager, PaymentExcelEntity, string>;

public enum PaymentPriceType
{
    NotUsing,
    ForDiamond,
    ForGift,
    Subscrption,
    InGamePeriod,
    GrowUpGift,
}

public enum EPaymentType
{
    Consumable,
    Subscription,
    InGamePeriod,
}
