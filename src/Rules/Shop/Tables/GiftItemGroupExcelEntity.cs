/*
 * Ties a rule to one of its numbered sub-items; group 2 of the rule "box" has the id "box_2".
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Gift items that are given together.</summary>
[ProtoContract]
public class GiftItemGroupExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string itemRuleId { get; init; } = "";
    [ProtoMember(10)] public int groupIndex { get; init; }
    [ProtoMember(20)] public string subItemRuleId { get; init; } = "";

    public override string ID => $"{itemRuleId}_{groupIndex}";
}
