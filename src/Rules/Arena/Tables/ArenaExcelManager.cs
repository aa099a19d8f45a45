/*
 * Answers questions about arena ladders by level or by rating. Two indexes are built from the
 * table's rows: the levels of each ladder in ascending order, and a summary of its ends. Lookups
 * by rating first compare with the top rating in the summary and then search the levels. A ladder
 * without rows is in neither index, so queries for it give null, 0 or an empty list. The inherited
 * lookups by row number and of all rows are refused here.
 */
namespace Morvia.Game.Entity;

public sealed class ArenaExcelManager : ExcelManager<ArenaExcelManager, ArenaExcelEntity, int>
{
    /// <summary>Ends of a ladder.</summary>
    private sealed record MinMaxArenaData
    {
        /// <summary>
        /// The starting values lie outside the expected data, so that the first ordinary row
        /// replaces them.
        /// </summary>
        public int maxArenaLv = -1;
        public int minArenaLv = int.MaxValue;
        public int maxRecordELO = -1;
        public int minRange = int.MaxValue;
    }

    private readonly RowIndex<ArenaExcelEntity, Dictionary<EArenaType, SortedList<int, ArenaExcelEntity>>> lvDataTable;
    private readonly RowIndex<ArenaExcelEntity, Dictionary<EArenaType, MinMaxArenaData>> minMaxDataTable;

    public ArenaExcelManager()
    {
        lvDataTable = IndexRows(BuildLadders);
        minMaxDataTable = IndexRows(rows => rows.GroupBy(row => row.arenaType).ToDictionary(ladder => ladder.Key, FindEnds));
    }

    /// <summary>
    /// Repeated calls return true without loading again, unless a reload is forced.
    /// </summary>
    public override bool Init(bool forceInit = false) => (IsInitialized && !forceInit) || base.Init(forceInit);

    /// <summary>Refused: an arena is known by its level within a ladder, not by its row's number.</summary>
    public new ArenaExcelEntity GetDataByID(int id)
    {
        Init();
        throw new NotImplementedException(
            "This function is abandon for ArenaExcelEntity, use [ GetDataByLv(int,EArenaType) ] instead ");
    }

    public new List<ArenaExcelEntity> GetList()
    {
        Init();
        throw new NotImplementedException(
            "This function is abandon for ArenaExcelEntity, use [ GetListByType(EArenaType) ] instead ");
    }

    /// <summary>Ratings above the ladder belong to its top level; <c>null</c> for a rating in a gap between levels.</summary>
    public ArenaExcelEntity? GetDataByELO(int elo, EArenaType arenaType)
    {
        // With a top level 10 that ends at 4000, a rating of 4001 gives level 10. A rating below
        // the lowest level has no such rule and finds no row.
        if (Ends(arenaType) is { } ends && elo > ends.maxRecordELO) return GetDataByLv(ends.maxArenaLv, arenaType);
        return Levels(arenaType)?.Values.FirstOrDefault(row => row.minELO <= elo && elo <= row.maxELO);
    }

    /// <summary>An unknown level of a known ladder gives its lowest one.</summary>
    public ArenaExcelEntity? GetDataByLv(int level, EArenaType arenaType) =>
        Levels(arenaType) is { } levels ? levels.GetValueOrDefault(level) ?? levels.GetValueAtIndex(0) : null;

    public int GetMaxLv(EArenaType arenaType) => Ends(arenaType)?.maxArenaLv ?? 0;

    public int GetMinLv(EArenaType arenaType) => Ends(arenaType)?.minArenaLv ?? 0;

    public int GetMaxRecordELO(EArenaType arenaType) => Ends(arenaType)?.maxRecordELO ?? 0;

    /// <summary>
    /// The smallest matchmakingStartRange among the ladder's rows.
    /// </summary>
    public int GetMinRange(EArenaType arenaType) => Ends(arenaType)?.minRange ?? 0;

    /// <summary>The level from which the wonder type stays allowed up to the top; the top itself when that does not allow it.</summary>
    public int GetWonderUnlockLevel(EWonderType type, EArenaType arenaType)
    {
        if (Ends(arenaType) is not { } ends || Levels(arenaType) is not { } levels) return 0;
        var result = ends.maxArenaLv;
        // Walks down from the top and stops at the first level without the type. If levels 2, 4
        // and 5 of 5 allow it, 5 and 4 pass and 3 stops the walk, so the result is 4 and not 2.
        for (var level = ends.maxArenaLv; level >= ends.minArenaLv; level--)
        {
            // A level missing from the table yields null, which is not true, and so ends the walk
            // as well.
            if (levels.GetValueOrDefault(level)?.allowWonderType.Contains((int)type) != true) break;
            result = level;
        }
        return result;
    }

    /// <summary>The wonder types that this level allows and no lower one does.</summary>
    public List<EWonderType> GetUnlockWonders(int lv, EArenaType arenaType)
    {
        if (Ends(arenaType) is not { } ends || Levels(arenaType) is not { } levels || !levels.TryGetValue(lv, out var row)) return [];
        // A copy, because the removals below would otherwise change the table's own row.
        var types = new List<int>(row.allowWonderType);
        // If level 3 allows 1, 2 and 5, level 2 allows 1 and level 1 allows 2, only 5 remains.
        for (var level = lv - 1; level >= ends.minArenaLv; level--)
            foreach (var known in levels.GetValueOrDefault(level)?.allowWonderType ?? []) types.Remove(known);
        return [.. types.Select(type => (EWonderType)type)];
    }

    /// <summary>
    /// Both ends are included, and the ratings come in order of level.
    /// </summary>
    public List<int> GetMinELOList(int fromLevel, int toLevel, EArenaType arenaType) =>
        [.. GetListByType(arenaType).Where(row => fromLevel <= row.arenaLv && row.arenaLv <= toLevel).Select(row => row.minELO)];

    /// <summary>
    /// A new list on each call, so a caller may change it without touching the index; the rows
    /// themselves are shared.
    /// </summary>
    public List<ArenaExcelEntity> GetListByType(EArenaType arenaType) => [.. Levels(arenaType)?.Values ?? []];

    /// <summary>
    /// A ladder is only created along with its first row, so one that is found has at least one
    /// level.
    /// </summary>
    private SortedList<int, ArenaExcelEntity>? Levels(EArenaType type) => lvDataTable.Value.GetValueOrDefault(type);

    private MinMaxArenaData? Ends(EArenaType type) => minMaxDataTable.Value.GetValueOrDefault(type);

    /// <summary>Of two rows of a level the later one counts.</summary>
    private static Dictionary<EArenaType, SortedList<int, ArenaExcelEntity>> BuildLadders(List<ArenaExcelEntity> rows)
    {
        var ladders = new Dictionary<EArenaType, SortedList<int, ArenaExcelEntity>>();
        foreach (var row in rows)
        {
            if (!ladders.TryGetValue(row.arenaType, out var levels)) ladders[row.arenaType] = levels = [];
            // Assigned through the indexer, since Add would throw on a repeated level.
            levels[row.arenaLv] = row;
        }
        return ladders;
    }

    /// <summary>
    /// Collects the ends in one pass, whatever the order of the rows.
    /// </summary>
    private static MinMaxArenaData FindEnds(IEnumerable<ArenaExcelEntity> rows)
    {
        var ends = new MinMaxArenaData();
        foreach (var row in rows)
        {
            if (row.arenaLv > ends.maxArenaLv)
            {
                ends.maxArenaLv = row.arenaLv;
                // Taken from the top level, even if a lower one has a larger maxELO: with level 1
                // up to 900 and level 2 up to 800, it is 800.
                ends.maxRecordELO = row.maxELO;
            }
            // A level with a negative rating bound can't be the lowest, though it still counts for
            // the top level and the range.
            if (row.arenaLv < ends.minArenaLv && row.minELO >= 0 && row.maxELO >= 0) ends.minArenaLv = row.arenaLv;
            ends.minRange = Math.Min(ends.minRange, row.matchmakingStartRange);
        }
        return ends;
    }
}
