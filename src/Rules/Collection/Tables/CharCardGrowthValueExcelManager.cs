namespace Morvia.Game.Entity;

public sealed class CharCardGrowthValueExcelManager : ExcelManager<CharCardGrowthValueExcelManager, CharCardGrowthValueExcelEntity, int>
{
    /// <summary>The value of a total of levels; totals beyond the table have its last value.</summary>
    public float GetCumulatedIncValue(int total) =>
        GetDataByID(total)?.CumulatedValue ?? GetList().LastOrDefault()?.CumulatedValue ?? 0;
}
