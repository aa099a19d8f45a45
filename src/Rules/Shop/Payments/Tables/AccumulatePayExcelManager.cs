namespace Morvia.Game.Entity;

public sealed class AccumulatePayExcelManager : ExcelManager<AccumulatePayExcelManager, AccumulatePayExcelEntity, int>
{
    readonly RowGroups<EAccumulatedType, AccumulatePayExcelEntity> byType;

    public AccumulatePayExcelManager() => byType = GroupBy(row => row.accumulatedType);

    public List<AccumulatePayExcelEntity>? GetListByPayType(EAccumulatedType type) =>
        byType.Find(type)?.OrderBy(row => row.Order).ToList();
}
