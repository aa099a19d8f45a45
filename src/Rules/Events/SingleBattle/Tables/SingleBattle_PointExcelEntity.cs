/*
 * Holds the scoring rules of the single-battle event and draws them at random by group. The
 * manager groups its rows by GroupId once, when it is built, and both draw methods read that
 * grouping. A draw returns only the rule's Id, which is also the key for finding the row with its
 * texts and numbers.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A rule by which such a battle scores.</summary>
[ProtoContract]
public class SingleBattle_PointExcelEntity : DataWithID<string>
{
    public const string s_RulePointNameCategory = "PointRuleName";
    public const string s_RulePointDescCategory = "PointRuleDesc";

    [ProtoMember(1)] public string Id { get; init; } = "";
    [ProtoMember(10)] public string GroupId { get; init; } = "";
    [ProtoMember(15)] public string FuctionName { get; init; } = "";
    [ProtoMember(20)] public float floatParam { get; init; }
    [ProtoMember(30)] public long dynamicScoreForThisRule { get; init; }
    [ProtoMember(40)] public long fixScoreForThisRule { get; init; }

    public override string ID => Id;

    public string rulePointName => Localizer.GetLocalization(s_RulePointNameCategory, FuctionName);
    /// <summary>
    /// The localized text is a format string: {0} is floatParam, {1} the dynamic score and {2} the
    /// fixed score. A translation that uses a higher index makes string.Format throw.
    /// </summary>
    public string rulePointDesc =>
        string.Format(Localizer.GetLocalization(s_RulePointDescCategory, FuctionName), floatParam, dynamicScoreForThisRule, fixScoreForThisRule);
}

public sealed class SingleBattle_PointExcelManager : ExcelManager<SingleBattle_PointExcelManager, SingleBattle_PointExcelEntity, string>
{
    private readonly RowGroups<string, SingleBattle_PointExcelEntity> groupOfPointRule;

    public SingleBattle_PointExcelManager() => groupOfPointRule = GroupBy(static row => row.GroupId);

    /// <summary><c>null</c> for an unknown group.</summary>
    public string? GetRandomRuleIDSpecificGroup(string groupID) => RandomGenerator.GetRandomOneElementFromList(groupOfPointRule.Find(groupID))?.Id;

    /// <summary>
    /// Draws anew at each call, so two calls can give different rules. The keys are taken from the
    /// grouping itself, which is why each draw is taken as not null.
    /// </summary>
    public Dictionary<string, string> GetRandomRuleIDEveryGroup() =>
        groupOfPointRule.All.Keys.ToDictionary(static group => group, group => GetRandomRuleIDSpecificGroup(group)!);
}
