/*
 * Stores one condition as a rule type with five string parameters, tied to its
 * MailAutoFuncDBEntity both by reference and by key.
 */
namespace Morvia.Game.EntityData;

/// <summary>A condition of a <see cref="MailAutoFuncDBEntity"/>.</summary>
public class MailAutoRuleDBEntity
{
    public int Key { get; set; }
    public MailAutoFuncDBEntity? autoFunc { get; set; }
    public string autoFuncKey { get; set; } = "";
    public EMailAutoRuleType ruleType { get; set; }
    public string param1 { get; set; } = "";
    public string param2 { get; set; } = "";
    public string param3 { get; set; } = "";
    public string param4 { get; set; } = "";
    public string param5 { get; set; } = "";
}

/// <summary>
/// The numbers are explicit, so adding a member doesn't shift the existing ones.
/// </summary>
public enum EMailAutoRuleType
{
    AlwaysFalse = -1,
    AlwaysTrue = 1,
    RegisterTimeBetween = 10,
    LoginTimeBetween = 11,
    LevelBetween = 12,
    EloBetween = 13,
    HighestEloBetween = 14,
}
