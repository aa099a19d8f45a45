using ProtoBuf;

namespace ZarnGame;

/// <summary>The steps that a player bought of each interval payment.</summary>
[ProtoContract]
public class IntervalPaymentManager
{
    [ProtoMember(10)] public Dictionary<string, List<IntervalPaymentDBEntity>> table = [];

    public void AddItem(IntervalPaymentDBEntity record)
    {
        table.TryAdd(record.paymentId, []);
        table[record.paymentId].Add(record);
    }

    public void AddRange(IEnumerable<IntervalPaymentDBEntity> records)
    {
        foreach (var record in records) AddItem(record);
    }

    /// <summary>A copy without the steps whose period is over. Values are asked of this copy, because <see cref="GetCurrentValue"/> reads no clock.</summary>
    public IntervalPaymentManager ValidAt(DateTime time)
    {
        var valid = new IntervalPaymentManager();
        valid.AddRange(table.Values.SelectMany(static steps => steps).Where(step => time <= step.endTime));
        return valid;
    }

    public GameOPResultCode CanbeBought(IntervalPaymentExcelEntity targetExcel, int min, int max) =>
        GetCurrentValue(targetExcel.paymentId, min, max) != targetExcel.fromValue ? GameOPResultCode.IntervalPayment_CannotBuyWithThisFromValue
        : max < targetExcel.toValue ? GameOPResultCode.IntervalPayment_ExceedMaxValue
        : GameOPResultCode.Success;

    /// <summary>The value that the bought steps reach between the two given ones.</summary>
    public int GetCurrentValue(string paymentId, int minValue, int maxValue)
    {
        var value = minValue;
        foreach (var step in table.GetValueOrDefault(paymentId, []))
            if (step.toValue > value && step.toValue <= maxValue) value = step.toValue;
        return value;
    }
}
