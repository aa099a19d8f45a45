using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A step of a value that is bought for a period.</summary>
[ProtoContract]
public class IntervalPaymentExcelEntity : DataWithID<int>
{
    [ProtoMember(5)] public int id { get; init; }
    [ProtoMember(10)] public string paymentId { get; init; } = "";
    [ProtoMember(15)] public EIntervalPaymentType periodPaymentType { get; init; }
    [ProtoMember(20)] public int fromValue { get; init; }
    [ProtoMember(30)] public int toValue { get; init; }
    [ProtoMember(40)] public FinalRewardType costItemType { get; init; }
    [ProtoMember(50)] public int costItemAmount { get; init; }

    public override int ID => id;

    /// <summary>The cost as a negative reward.</summary>
    public FinalRewardData Price => new() { rewards = [new() { rewardType = costItemType, quantity = -costItemAmount }] };
}

public sealed class IntervalPaymentExcelManager : ExcelManager<IntervalPaymentExcelManager, IntervalPaymentExcelEntity, int>
{
    /// <summary>The step that starts at a value; <c>null</c> if nothing more can be bought.</summary>
    public IntervalPaymentExcelEntity? GetItem(string paymentId, int fromValue) =>
        GetList().Find(step => step.paymentId == paymentId && step.fromValue == fromValue);
}

public enum EIntervalPaymentType
{
    None = 0,
    FairFightSeason = 10,
    FairFightDaily = 11,
}
