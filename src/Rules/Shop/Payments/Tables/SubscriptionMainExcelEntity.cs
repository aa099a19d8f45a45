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

public sealed class SubscriptionMainExcelManager : ExcelManager<SubscriptionMainExcelManager, SubscriptionMainExcelEntity, string>;
