/*
 * Rows that a rule names in its action field and fetches through GetActionExcel; actionType picks
 * the kind of action, and the integer and strings are its parameters.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The action of a rule of the rule-based AI.</summary>
[ProtoContract]
public class AI_RuleBaseActionExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string actionId { get; init; } = "";
    [ProtoMember(10)] public EAIRuleBaseActionType actionType { get; init; }
    [ProtoMember(20)] public int intParam { get; init; }
    [ProtoMember(30)] public string strParam1 { get; init; } = "";
    [ProtoMember(40)] public string strParam2 { get; init; } = "";
    [ProtoMember(50)] public string strParam3 { get; init; } = "";

    public override string ID => actionId;
}

public sealed class AI_RuleBaseActionExcelManager : ExcelManager<AI_RuleBaseActionExcelManager, AI_RuleBaseActionExcelEntity, string>;

/// <summary>
/// Rows store the number, so new members belong at the end. Auto is 0, which is also what a row
/// without an actionType reads as.
/// </summary>
public enum EAIRuleBaseActionType
{
    Auto,
    Newbie,
    Combo,
    ActiveSkill,
    RollDice,
}
