using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A scored event against a computer player.</summary>
[ProtoContract]
public class SingleBattleMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string singleBattleId { get; init; } = "";
    [ProtoMember(40)] public DateTime startDate { get; init; }
    [ProtoMember(41)] public DateTime endDate { get; init; }
    [ProtoMember(50)] public bool isLooping { get; init; }
    [ProtoMember(51)] public TimeSpan openTime { get; init; }
    [ProtoMember(52)] public TimeSpan closeTime { get; init; }
    [ProtoMember(53)] public TimeSpan rewardTime { get; init; }
    [ProtoMember(55)] public List<float> pointRatioList { get; init; } = [];
    [ProtoMember(60)] public List<string> pointRuleGroupList { get; init; } = [];
    [ProtoMember(70)] public List<string> startBuffList { get; init; } = [];
    [ProtoMember(80)] public List<int> mapIdList { get; init; } = [];
    [ProtoMember(90)] public List<string> enemyAIIdList { get; init; } = [];
    [ProtoMember(100)] public PlayerOrder_SingleBattle playersTurnOrder { get; init; }
    [ProtoMember(110)] public List<string> rewardPool { get; init; } = [];
    [ProtoMember(120)] public string LeadboardId { get; init; } = "";

    public override string ID => singleBattleId;
}

public sealed class SingleBattleMainExcelManager : ExcelManager<SingleBattleMainExcelManager, SingleBattleMainExcelEntity, string>;
