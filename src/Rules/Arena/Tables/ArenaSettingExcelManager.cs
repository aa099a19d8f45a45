/*
 * Reads map settings by ID and turns an arena row into its standard map, the first entry of the
 * row's mapIds.
 */
namespace Morvia.Game.Entity;

public sealed class ArenaSettingExcelManager : ExcelManager<ArenaSettingExcelManager, ArenaSettingExcelEntity, int>
{
    /// <summary>The standard map of an arena level.</summary>
    public ArenaSettingExcelEntity? GetMapFileNameByArenaLv(int arenaLv, EArenaType arenaType) =>
        StandardMap(ArenaExcelManager.Instance.GetDataByLv(arenaLv, arenaType));

    public ArenaSettingExcelEntity? GetMapFileNameByElo(int elo, EArenaType arenaType) =>
        StandardMap(ArenaExcelManager.Instance.GetDataByELO(elo, arenaType));

    public ArenaSettingExcelEntity? GetRandomMapFromIds(List<int>? ids) =>
        ids is { Count: > 0 } ? GetDataByID(ids[RandomGenerator.nextInt(0, ids.Count)]) : null;

    /// <summary>
    /// Only a missing row gives the default name; a row whose mapFileName is empty returns that
    /// empty text.
    /// </summary>
    public string GetMapNameByID(int arenaSettingID) =>
        GetDataByID(arenaSettingID)?.mapFileName ?? GameDefinitions.Instance.DEFAULT_MAP_NAME;

    /// <summary>
    /// Null if the arena is missing or lists no maps.
    /// </summary>
    private ArenaSettingExcelEntity? StandardMap(ArenaExcelEntity? arena) => arena is { mapIds: [int first, ..] } ? GetDataByID(first) : null;
}
