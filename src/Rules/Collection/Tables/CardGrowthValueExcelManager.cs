namespace Morvia.Game.Entity;

public sealed class CardGrowthValueExcelManager : ExcelManager<CardGrowthValueExcelManager, CardGrowthValueExcelEntity, int>
{
    /// <summary>The value of a total of levels; totals beyond the table have its last value.</summary>
    public float GetCumulatedIncValue(int total) =>
        GameDefinitions.Instance.ACRIVE_CARD_AND_CHAR_GROWTH_VALUE
            ? GetDataByID(total)?.CumulatedValue ?? GetList().LastOrDefault()?.CumulatedValue ?? 0
            : 0;
}
