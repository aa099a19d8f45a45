/*
 * Ties a story stage to its campaign battle and decides whether a player has unlocked it. The
 * condition texts are parsed into rules, and the stage is open when all of them pass for the
 * player. A rule can lead back to the manager, which finds neighbouring stages by series id and
 * stage number. The manager also groups its rows by series and by battle when it is constructed.
 */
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

    /// <summary>
    /// Series 3, stage 4 gives "3_4". GetStage builds the same text for its lookup, so the two
    /// formats must change together.
    /// </summary>
    public override string ID => $"{seriesID}_{stageNo}";

    /// <summary>
    /// Compares whole condition texts, so the rule is found only when written without parameters.
    /// </summary>
    public bool NeedPassPriviousStage => unlockCondition.Contains(nameof(PveUnlockFunc.PassPreviousStage));

    public CampaignExcelEntity? CampaignExcel => CampaignExcelManager.Instance.GetDataByID(BattleID);

    /// <summary>What the stage forces on the player; <c>null</c> if a row is missing.</summary>
    public CustomFightPlayerExcelEntity? PlayerSide => CampaignExcel?.CustomFightExcel?.CustomFightPlayerExcel_Self;

    public string GetRecommendText => string.Format(Localizer.GetLocalization("StoryMode", "RecommendLVText"), RecommendLV);

    /// <summary>
    /// Parsed on first use and then kept, so a later change to unlockCondition would have no
    /// effect.
    /// </summary>
    public List<PveUnlockRule> unlockRules => field ??= unlockCondition.ConvertAll(static text => new PveUnlockRule(text));

    /// <summary>Checks the stage's own rules, not those of its series.</summary>
    public bool CheckUnclok(PlayerData player) => unlockRules.TrueForAll(rule => rule.Pass(player, this));

    /// <summary>Unlocked and not cleared yet.</summary>
    public bool IsCurrentFor(PlayerData player) => !player.hasCompleteCampaign(BattleID) && CheckUnclok(player);
}

public sealed class PvEStoryModeStageExcelManager : ExcelManager<PvEStoryModeStageExcelManager, PvEStoryModeStageExcelEntity, string>
{
    private readonly RowGroups<int, PvEStoryModeStageExcelEntity> storyStageBySeriesID;
    private readonly RowGroups<string, PvEStoryModeStageExcelEntity> campaignToStoryTable;

    public PvEStoryModeStageExcelManager() =>
        (storyStageBySeriesID, campaignToStoryTable) = (GroupBy(static row => row.seriesID), GroupBy(static row => row.BattleID));

    /// <summary>
    /// An unknown series gives an empty list, not null. An unlocked series without stages therefore
    /// counts as completed in StateFor.
    /// </summary>
    public List<PvEStoryModeStageExcelEntity> GetStoryStageBySeriesID(int seriesID) => storyStageBySeriesID.Find(seriesID) ?? [];

    public PvEStoryModeStageExcelEntity? GetStage(int seriesID, int stageNo) => GetDataByID($"{seriesID}_{stageNo}");

    /// <summary>
    /// From "3_4" this looks up "3_3". Null means either an unknown id or no row with the number
    /// before; PassPreviousStage treats that null as passed.
    /// </summary>
    public PvEStoryModeStageExcelEntity? GetPreviousStage(string id) => GetDataByID(id) is { } stage ? GetStage(stage.seriesID, stage.stageNo - 1) : null;

    public PvEStoryModeStageExcelEntity? GetNextStage(string id) => GetDataByID(id) is { } stage ? GetStage(stage.seriesID, stage.stageNo + 1) : null;

    /// <summary>
    /// If several stages use the same battle, the last one in its group is returned.
    /// </summary>
    public PvEStoryModeStageExcelEntity? GetStoryStageByCampaign(string? campaignID) => campaignToStoryTable.Find(campaignID ?? "")?[^1];
}

public enum EStoryRewardBGType
{
    Normal,
    Golden,
}
