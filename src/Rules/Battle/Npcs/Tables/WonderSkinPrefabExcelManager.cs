/*
 * Finds one prefab row by skin and level, or the rows of a skin at its different levels.
 */
namespace Morvia.Game.Entity;

public sealed class WonderSkinPrefabExcelManager : ExcelManager<WonderSkinPrefabExcelManager, WonderSkinPrefabExcelEntity, string>
{
    private readonly RowGroups<string, WonderSkinPrefabExcelEntity> bySkin;

    public WonderSkinPrefabExcelManager() => bySkin = GroupBy(row => row.wonderSkinId);

    public WonderSkinPrefabExcelEntity? GetPrefabExcel(string skinId, int level) => GetDataByID($"{skinId}_{level}");

    /// <summary>
    /// Copies the group into a new list, empty for an unknown skin.
    /// </summary>
    public List<WonderSkinPrefabExcelEntity> GetSkinList(string skinId) => [.. bySkin.Find(skinId) ?? []];
}
