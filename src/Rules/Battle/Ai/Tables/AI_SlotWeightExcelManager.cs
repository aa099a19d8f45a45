/*
 * Groups weights by slotWeightID, then keys one group by slotType. DistinctBy keeps the first row
 * of a type, because ToDictionary throws on duplicates; an unknown id gives null.
 */
namespace Morvia.Game.Entity;

public sealed class AI_SlotWeightExcelManager : ExcelManager<AI_SlotWeightExcelManager, AI_SlotWeightExcelEntity, int>
{
    private readonly RowGroups<string, AI_SlotWeightExcelEntity> byWeight;

    public AI_SlotWeightExcelManager() => byWeight = GroupBy(row => row.slotWeightID);

    /// <summary>The weights of one computer player by slot effect.</summary>
    public Dictionary<string, AI_SlotWeightExcelEntity>? GetDataBy_WeightID(string weightID) =>
        byWeight.Find(weightID)?.DistinctBy(row => row.slotType).ToDictionary(row => row.slotType);
}
