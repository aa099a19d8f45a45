/*
 * Defines the product rows, keyed by paymentId, and the two enums that classify them.
 * PaymentExcelManager groups them by priceType and ranks the gifts by cashPaid.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A purchase that counts as a payment. <see cref="cashPaid"/> is its worth in diamonds.</summary>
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

    /// <summary>
    /// Depends on paymentType alone: a Consumable row gives false even if DaysForPeriod is set.
    /// </summary>
    public bool IsPeriod => paymentType is EPaymentType.Subscription or EPaymentType.InGamePeriod;
}

/// <summary>
/// Values are numbered by position from 0, so inserting a member would change the meaning of stored
/// numbers.
/// </summary>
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
