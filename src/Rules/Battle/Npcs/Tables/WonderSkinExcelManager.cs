/*
 * Groups the skin rows by wonder type and answers each query from those groups.
 */
namespace Morvia.Game.Entity;

public sealed class WonderSkinExcelManager : ExcelManager<WonderSkinExcelManager, WonderSkinExcelEntity, string>
{
    private readonly RowGroups<EWonderType, WonderSkinExcelEntity> byType;

    public WonderSkinExcelManager() => byType = GroupBy(skin => skin.wonderType);

    public List<EWonderType> GetAllWonderType() => [.. byType.All.Keys.Where(type => type != EWonderType.Empty)];

    /// <summary>
    /// The first row marked as default wins; a type without rows or without a default gives an
    /// empty string.
    /// </summary>
    public string GetDefaultSkinId(EWonderType type) => byType.Find(type)?.Find(skin => skin.isDefaultSkin)?.id ?? "";

    public List<WonderSkinExcelEntity> GetAllWonderOfCertainType(EWonderType type) =>
        byType.Find(type)?.FindAll(skin => skin.enable && skin.showIfNotHave) ?? [];
}
