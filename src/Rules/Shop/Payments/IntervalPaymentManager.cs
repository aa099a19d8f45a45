using ProtoBuf;

namespace ZarnGame;

/// <summary>The steps that a player bought of each interval payment.</summary>
[ProtoContract]
public class IntervalPaymentManager
{
    [ProtoMember(10)] public Dictionary<string, List<IntervalPaymentDBEntity>> table = [];

    /// <summary>The value that the bought steps reach between the two given ones.</summary>
    public int GetCurrentValue(string paymentId, int minValue, int maxValue)
    {
        int value = minValue;
        foreach (var step in table.GetValueOrDefault(paymentId, []))
            if (step.toValue > value && step.toValue <= maxValue) value = step.toValue;
        return value;
    }
}
