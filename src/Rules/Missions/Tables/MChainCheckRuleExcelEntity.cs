/*
 * Assigns each chain of goals its way of measuring progress. The chain's name serves as the row's
 * id, so the manager needs no index of its own.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>By what a chain of goals measures progress.</summary>
[ProtoContract]
public class MChainCheckRuleExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string MissionChainType { get; init; } = "";
    [ProtoMember(20)] public EMissionChainCheckRule missionChainCheckRule { get; init; }

    public override string ID => MissionChainType;
}

public sealed class MChainCheckRuleExcelManager : ExcelManager<MChainCheckRuleExcelManager, MChainCheckRuleExcelEntity, string>;

public enum EMissionChainCheckRule
{
    /// <summary>
    /// None is -1 because 0, the value of a row that sets no rule, means ByProgress.
    /// </summary>
    None = -1,
    ByProgress = 0,
    HighestEloReward = 1,
    TotalLoginDayCount = 2,
}
