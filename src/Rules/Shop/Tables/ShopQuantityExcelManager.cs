/*
 * Finds the multiplier for a level.
 */
namespace Morvia.Game.Entity;

public sealed class ShopQuantityExcelManager : ExcelManager<ShopQuantityExcelManager, ShopQuantityExcelEntity, string>
{
    public ShopQuantityExcelEntity? GetExcel(string multiplierId, int level) => GetDataByID($"{multiplierId}_{level}");

    /// <summary>
    /// The result is 1, which leaves a quantity unchanged, if there is no row or its type is
    /// OriginalValue, whatever multiplier that row holds.
    /// </summary>
    public float GetMultiplier(string multiplierId, int level) =>
        GetExcel(multiplierId, level) is { multiplyType: not EShopQuantityMultiplierType.OriginalValue } row ? row.multiplier : 1;
}
