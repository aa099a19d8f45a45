using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A character's story on the world map.</summary>
[ProtoContract]
public class PvESeriesDataExcelEntity : DataWithID<int>
{
    /// <summary>The <see cref="chapterName"/> of a series that is called after its hero.</summary>
    public const string heroName = "heroName";

    public const string s_ChapterNameCategory = "ChapterNameCategory";

    [ProtoMember(5)] public int seiresID { get; init; }
    [ProtoMember(10)] public int charCardID { get; init; }
    [ProtoMember(20)] public string charName { get; init; } = "";
    [ProtoMember(30)] public float positionX { get; init; }
    [ProtoMember(40)] public float positionY { get; init; }
    [ProtoMember(45)] public string ModleName { get; init; } = "";
    [ProtoMember(50)] public List<string> unlockCondition { get; init; } = [];
    [ProtoMember(60)] public string unlockInfo { get; init; } = "";
    [ProtoMember(70)] public string chapterName { get; init; } = "";

    public override int ID => seiresID;

    public string GetChapterName => chapterName == heroName && BaseCardExcelManager.Instance.GetDataByID(charCardID) is { } hero
        ? hero.cardName
        : Localizer.GetLocalization(s_ChapterNameCategory, chapterName);

    public List<PvEStoryModeStageExcelEntity> Stages => PvEStoryModeStageExcelManager.Instance.GetStoryStageBySeriesID(seiresID);

    private List<PveUnlockRule> unlockRules => field ??= unlockCondition.ConvertAll(static text => new PveUnlockRule(text));

    public bool CheckUnlock(PlayerData player) => unlockRules.TrueForAll(rule => rule.Pass(player, stage: null));

    public StoryButtonState StateFor(PlayerData player) => !CheckUnlock(player) ? StoryButtonState.AllLocked
        : Stages.Exists(stage => stage.IsCurrentFor(player)) ? StoryButtonState.Open
        : Stages.TrueForAll(stage => stage.CheckUnclok(player)) ? StoryButtonState.Completed
        : StoryButtonState.MiddleLocked;

    public int ClearedStages(PlayerData player) => Stages.Count(stage => player.hasCompleteCampaign(stage.BattleID));
}

public sealed class PvESeriesDataExcelManager : ExcelManager<PvESeriesDataExcelManager, PvESeriesDataExcelEntity, int>
{
    /// <summary>By series id.</summary>
    public Dictionary<int, PvESeriesDataExcelEntity> charList => GetTable();

    /// <summary>The first row of each series id, in table order.</summary>
    public List<PvESeriesDataExcelEntity> List => [.. GetList().DistinctBy(static row => row.seiresID)];

    /// <returns>0 if the hero has no series.</returns>
    public int GetIDByCharID(int charCardID) => GetList().Find(row => row.charCardID == charCardID)?.seiresID ?? 0;

    public float GetPostionX(int seriesID) => GetDataByID(seriesID)?.positionX ?? 0;

    public float GetPostionY(int seriesID) => GetDataByID(seriesID)?.positionY ?? 0;
}

public enum StoryButtonState
{
    /// <summary>An unlocked stage waits to be cleared.</summary>
    Open = 0,

    /// <summary>All unlocked stages are cleared, but some stage is locked.</summary>
    MiddleLocked = 1,

    AllLocked = 2,
    Completed = 3,
}
