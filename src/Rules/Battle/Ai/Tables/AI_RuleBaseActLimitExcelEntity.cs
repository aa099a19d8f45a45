/*
 * Rows that pair a condition, limitType with its integer parameter, with an action count; rows
 * sharing an actLimitId form one list.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How many rule actions a computer player takes per turn.</summary>
[ProtoContract]
public class AI_RuleBaseActLimitExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string actLimitId { get; init; } = "";
    [ProtoMember(10)] public int priority { get; init; }
    [ProtoMember(20)] public EAIRuleBaseActLimitType limitType { get; init; }
    [ProtoMember(30)] public int limitTypeIntParam { get; init; }
    [ProtoMember(40)] public int actionCount { get; init; }

    /// <summary>
    /// One limit spans several rows, so the priority completes the key: "boss" with priority 2
    /// becomes "boss_2".
    /// </summary>
    public override string ID => $"{actLimitId}_{priority}";
}

public enum EAIRuleBaseActLimitType
{
    None,
    CurrentTurnLessThanX,
    ManaMoreThanX,
    EnemyHPMoreThanX,
    SelfHPMoreThanX,
    SelfHPMoreThanEnemyHP,
}
