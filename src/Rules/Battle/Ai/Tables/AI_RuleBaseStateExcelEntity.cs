/*
 * Conditions that rules list by stateId and resolve through GetStateExcelList; stateType picks the
 * test, and the integer and strings are its parameters. One row can serve several rules, so
 * editing it changes each rule that lists its id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A condition of a rule of the rule-based AI.</summary>
[ProtoContract]
public class AI_RuleBaseStateExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string stateId { get; init; } = "";
    [ProtoMember(10)] public EAIRuleBaseStateType stateType { get; init; }
    [ProtoMember(20)] public int intParam { get; init; }
    [ProtoMember(30)] public string strParam1 { get; init; } = "";
    [ProtoMember(40)] public string strParam2 { get; init; } = "";
    [ProtoMember(50)] public string strParam3 { get; init; } = "";

    public override string ID => stateId;
}

public sealed class AI_RuleBaseStateExcelManager : ExcelManager<AI_RuleBaseStateExcelManager, AI_RuleBaseStateExcelEntity, string>;

/// <summary>
/// Rows store the number, so inserting a member shifts the later ones: one placed before HandsHasX,
/// now 4, would turn stored 4s into another condition. AlwaysPass is 0, the value of a row that has
/// no stateType.
/// </summary>
public enum EAIRuleBaseStateType
{
    AlwaysPass,
    EnemyHasXSlotInFrontY,
    EnemyHPMoreThanX,
    ManaMoreThanX,
    HandsHasX,
    ActiveSkillReady,
    CurrentTurnLargerThanX,
    EnemyHandsHasX,
    EnemyManaMoreThanX,
    BetweenFrontXHasNPCY,
    CurrentTurnSmallerThanX,
    EnemyHPLessThanX,
    EnemyDistanceInRangeX,
    EnemyDistanceInLineX,
    SelfHPMoreThanX,
    SelfHPLessThanX,
    EnemyHasGoodSpirit,
    EnemyHasBadSpirit,
    SelfHasBadSpirit,
    SelfHasGoodSpirit,
    EnemyBetweenFrontXHasNPCY,
    EnemyHasXEmptyNeighbors,
}
