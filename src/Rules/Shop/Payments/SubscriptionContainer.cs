/*
 * Keeps one record per payment and pure order id. AddOneSubscription decides by refreshTime
 * whether a record is new, newer or stale, and the queries look for a record whose period includes
 * the given time.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A player's subscriptions by payment, then by order.</summary>
[ProtoContract]
public class SubscriptionContainer
{
    [ProtoMember(10)] public Dictionary<string, Dictionary<string, SubscriptionDBEntity>> table = [];

    /// <summary>A renewal takes the place of what it renews and keeps its start.</summary>
    /// <param name="oldKey">The key of what was replaced, or -1.</param>
    public EAddSubscriptionReturn AddOneSubscription(SubscriptionDBEntity record, out int oldKey)
    {
        oldKey = -1;
        if (!table.TryGetValue(record.paymentId, out var orders)) table[record.paymentId] = orders = [];
        var order = record.GetPureOrderId();
        // Renewals share the pure order id, so they find the record that they renew here.
        if (!orders.TryGetValue(order, out var held))
        {
            orders[order] = record;
            return EAddSubscriptionReturn.AddNew;
        }
        // An equal or older version is ignored, so adding the same record twice changes nothing.
        if (held.refreshTime >= record.refreshTime) return EAddSubscriptionReturn.DoNothing;
        oldKey = held.key;
        // The earlier start is kept: if the held record starts on day 1 and the renewal on day 31,
        // the stored one starts on day 1. This changes the record that was passed in.
        if (held.StartTime < record.StartTime) record.StartTime = held.StartTime;
        orders[order] = record;
        return EAddSubscriptionReturn.ReplaceExist;
    }

    public EAddSubscriptionReturn AddOneSubscription(SubscriptionDBEntity record) => AddOneSubscription(record, out _);

    /// <summary>The subscription in force at that time, or <c>null</c>.</summary>
    public SubscriptionDBEntity? GetCurrentSubscription(string paymentId, DateTime time) =>
        GetTable(paymentId)?.Values.FirstOrDefault(record => record.GetResultCode(time).IsGeneralSuccsess());

    public bool GetSubscriptionStatus(string paymentId, DateTime time) => GetCurrentSubscription(paymentId, time) != null;

    public void UpdateMonthlyReceiveTime(string paymentId, DateTime time)
    {
        // Only the day is stored, without its time. Nothing happens if no subscription is in
        // force.
        if (GetCurrentSubscription(paymentId, time) is { } record) record.lastMonthlyReceiveTime = time.Date;
    }

    public Dictionary<string, SubscriptionDBEntity>? GetTable(string paymentId) => table.GetValueOrDefault(paymentId);

    public List<SubscriptionDBEntity> GetAllSubscription() => [.. table.Values.SelectMany(static orders => orders.Values)];

    public enum EAddSubscriptionReturn
    {
        DoNothing = -1,
        AddNew = 0,
        ReplaceExist = 1,
    }
}
