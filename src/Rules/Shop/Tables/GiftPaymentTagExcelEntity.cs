using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How a gift's price is found.</summary>
[ProtoContract]
public class GiftPaymentTagExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string paymentTagId { get; init; } = "";
    [ProtoMember(10)] public GiftPaymentTag paymentTag { get; init; }
    [ProtoMember(20)] public int paymentTagParam { get; init; }
    [ProtoMember(30)] public int upperLimitLevel { get; init; }

    public override string ID => paymentTagId;

    /// <summary>In gold for <see cref="GiftPaymentTag.FixMoney"/>, else in diamonds; <c>null</c> for the tags that no gift is sold by.</summary>
    public int? Price => paymentTag switch
    {
        GiftPaymentTag.FixMoney or GiftPaymentTag.FixDiamond => paymentTagParam,
        GiftPaymentTag.DirectMappingPayment => (int?)PaymentExcelManager.Instance.GetDataByID(paymentTagId)?.cashPaid,
        _ => null,
    };
}

public sealed class GiftPaymentTagExcelManager : ExcelManager<GiftPaymentTagExcelManager, GiftPaymentTagExcelEntity, string>;

public enum GiftPaymentTag
{
    MaxPayByPlayerPlus,
    FixPayment,
    FixMoney,
    FixDiamond,
    FixSoul,
    DirectMappingPayment,
}
