/*
 * Arranges the level rows by character and then by level, so that a row is found from the two
 * numbers without composing its string ID. The constructor sets up this index through LevelsOf,
 * and the lookups by character read it, while the reward list goes through all rows.
 */
namespace Morvia.Game.Entity;

public sealed class CharCardLevelExcelManager : ExcelManager<CharCardLevelExcelManager, CharCardLevelExcelEntity, string>
{
    private readonly RowLevels<int, CharCardLevelExcelEntity> indexToDataListDict;

    public CharCardLevelExcelManager() => indexToDataListDict = LevelsOf(row => row.charCardId, row => row.cardLevel);

    /// <summary>
    /// Returns true without loading again when the table is initialized already, unless forceInit
    /// is set.
    /// </summary>
    public override bool Init(bool forceInit = false) => (IsInitialized && !forceInit) || base.Init(forceInit);

    public CharCardLevelExcelEntity? GetDataByIdLevel(int id, int level) => indexToDataListDict.Find(id, level);

    /// <returns><c>null</c> for an unknown character.</returns>
    public List<CharCardLevelExcelEntity>? GetDataListByCardID(int cardID) => indexToDataListDict.Find(cardID)?.Values.ToList();

    public CharCardLevelExcelEntity? GetDataBy_CardID_WithLeastLevel(int cardID) => indexToDataListDict.Lowest(cardID);

    /// <summary>The unlock rewards of all characters up to the level, with empty and repeated ones.</summary>
    public List<string> GetLegealRewardByLevel(int level) =>
        [.. GetList().Where(row => row.cardLevel <= level).Select(row => row.rewardContentID)];
}
