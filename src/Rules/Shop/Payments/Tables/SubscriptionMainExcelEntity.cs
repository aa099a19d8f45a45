/*
 * Lists the privileges of each subscription and answers the reverse question, which subscriptions
 * include a privilege. The constructor hands over the function that builds the reverse index, and
 * the query reads that index.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The privileges of a subscription.</summary>
[ProtoContract]
public class SubscriptionMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string subscriptionId { get; init; } = "";
    [ProtoMember(10)] public List<string> enableFunctions { get; init; } = [];

    public override string ID => subscriptionId;
}

public sealed class SubscriptionMainExcelManager : ExcelManager<SubscriptionMainExcelManager, SubscriptionMainExcelEntity, string>
{
    private readonly RowIndex<SubscriptionMainExcelEntity, ILookup<string, SubscriptionMainExcelEntity>> ItemsThatContainsFunctionDic;

    /// <summary>
    /// A row with functions A and B yields the pairs (A, row) and (B, row), so it is found under
    /// both. A missing key gives an empty sequence, which the query turns into null.
    /// </summary>
    public SubscriptionMainExcelManager() => ItemsThatContainsFunctionDic = IndexRows(static rows =>
        rows.SelectMany(static row => row.enableFunctions.Select(function => (function, row))).ToLookup(static pair => pair.function, static pair => pair.row));

    /// <summary>The subscriptions that include a privilege; <c>null</c> for an unknown privilege.</summary>
    public List<SubscriptionMainExcelEntity>? GetAllItemsThatHaveSpecificFuncion(string function) =>
        ItemsThatContainsFunctionDic.Value[function].ToList() is { Count: > 0 } rows ? rows : null;
}
