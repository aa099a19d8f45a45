/*
 * Groups the god rows by set once, at construction, so that lookups need no scan.
 */
namespace Morvia.Game.Entity;

public sealed class GodAppearanceContentExcelManager : ExcelManager<GodAppearanceContentExcelManager, GodAppearanceContentExcelEntity, string>
{
    private readonly RowGroups<int, GodAppearanceContentExcelEntity> byMain;

    public GodAppearanceContentExcelManager() => byMain = GroupBy(row => row.mainId);

    /// <summary>
    /// A set without rows gives an empty list, not null.
    /// </summary>
    public List<GodAppearanceContentExcelEntity> GetGodsById(int mainId) => byMain.Find(mainId) ?? [];
}
