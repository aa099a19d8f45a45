using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A stage of a story.</summary>
[ProtoContract]
public class PvEStoryModeStageExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public int seriesID { get; init; }
    [ProtoMember(20)] public int stageNo { get; init; }
    [ProtoMember(30)] public List<string> unlockCondition { get; init; } = [];
    [ProtoMember(40)] public string BattleID { get; init; } = "";
    [ProtoMember(45)] public int RecommendLV { get; init; }
    [ProtoMember(50)] public EStoryRewardBGType rewardBGType { get; init; }
    [ProtoMember(55)] public bool NeedPermission { get; init; }
    [ProtoMember(60)] public string buttonImage { get; init; } = "";

    public override string ID => $"{seriesID}_{stageNo}";
}

public sealed class PvEStoryModeStageExcelManager : ExcelManager<PvEStoryModeStageExcelManager, PvEStoryModeStageExcelEntity, string>;

public enum EStoryRewardBGType
{
    Normal,
    Golden,
}
