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

    /// <summary>One cycle.</summary>
    public TimeSpan loopingTime => openTime + closeTime + rewardTime;

    /// <summary>When the latest cycle has begun.</summary>
    public DateTime GetPrevStartTime() => EventCycle.Latest(startDate, isLooping, loopingTime);

    /// <summary>When the latest cycle that is over has ended.</summary>
    public DateTime GetPrevEndTime() => EventCycle.Latest(endDate, isLooping, loopingTime);

    public bool GetIsOpen(DateTime time) => EventCycle.IsOpen(startDate, endDate, isLooping, loopingTime, time);

    /// <summary>How much of the points each reward asks for; the last ratio holds for all that follow.</summary>
    public float GetPointRatio(int index) => pointRatioList.Count == 0 || index < 0 ? 1 : pointRatioList[Math.Min(index, pointRatioList.Count - 1)];
}

public sealed class SingleBattleMainExcelManager : ExcelManager<SingleBattleMainExcelManager, SingleBattleMainExcelEntity, string>;
