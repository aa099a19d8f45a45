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
