/*
 * Lists the phases of knockout tournaments and finds them by rule. Rows with the same RuleId make
 * up one plan, in which sequence gives the place of a phase. The manager builds this two-level
 * index once, in its constructor, and its lookups go through it.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A phase of a knockout tournament.</summary>
[ProtoContract]
public class KnockoutTimeExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string RuleId { get; init; } = "";
    [ProtoMember(2)] public int sequence { get; init; }
    [ProtoMember(10)] public int TimeId { get; init; }
    [ProtoMember(20)] public EKnockoutFunction FunctionRule { get; init; }
    [ProtoMember(25)] public string FightRuleId { get; init; } = "";
    [ProtoMember(30)] public int FunctionIndex { get; init; }
    [ProtoMember(35)] public int FunctionParam { get; init; }
    [ProtoMember(37)] public int FinalRank { get; init; }
    [ProtoMember(50)] public TimeSpan StartTime { get; init; }
    [ProtoMember(60)] public TimeSpan EndTime { get; init; }

    /// <summary>
    /// Rule and sequence are joined because several phases share a rule: phase 3 of rule "A" has
    /// the key "A_3".
    /// </summary>
    public override string ID => $"{RuleId}_{sequence}";

    /// <summary>
    /// The text key is built from function and final rank, such as "Time_Fight_8", so a new pair of
    /// these needs its own entry in the localization.
    /// </summary>
    public string GetTitle() => Localizer.GetLocalization("KOUICategory", $"Time_{FunctionRule}_{FinalRank}");
}

public sealed class KnockoutTimeExcelManager : ExcelManager<KnockoutTimeExcelManager, KnockoutTimeExcelEntity, string>
{
    private readonly RowLevels<string, KnockoutTimeExcelEntity> rules;

    public KnockoutTimeExcelManager() => rules = LevelsOf(static row => row.RuleId, static row => row.sequence);

    public KnockoutTimeExcelEntity? GetData(string ruleId, int sequence) => rules.Find(ruleId, sequence);

    /// <summary>
    /// Takes the first match in the order of GetSortedItems; null if no phase matches or the rule
    /// is unknown.
    /// </summary>
    public KnockoutTimeExcelEntity? GetData(string ruleId, EKnockoutFunction function, int functionIndex) =>
        GetSortedItems(ruleId).Find(row => row.FunctionRule == function && row.FunctionIndex == functionIndex);

    /// <summary>
    /// Builds a new list at each call, so a caller may change the list without touching the index.
    /// It is empty for an unknown rule.
    /// </summary>
    public List<KnockoutTimeExcelEntity> GetSortedItems(string ruleId) => [.. rules.Find(ruleId)?.Values ?? []];
}

public enum EKnockoutFunction
{
    SignUp,
    Fight,
    EndingReward,
}
