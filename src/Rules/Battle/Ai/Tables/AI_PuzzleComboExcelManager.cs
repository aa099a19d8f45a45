/*
 * Finds the steps of a combo by name and tells which step is the last.
 */
namespace Morvia.Game.Entity;

public sealed class AI_PuzzleComboExcelManager : ExcelManager<AI_PuzzleComboExcelManager, AI_PuzzleComboExcelEntity, string>
{
    private readonly RowGroups<string, AI_PuzzleComboExcelEntity> comboTable;

    public AI_PuzzleComboExcelManager() => comboTable = GroupBy(row => row.comboName);

    public List<AI_PuzzleComboExcelEntity> GetComboList(string comboName) => comboTable.Find(comboName) ?? [];

    /// <summary>
    /// Compares indexes instead of counting, so gaps do no harm: with steps 0, 1 and 3, only 3 is
    /// the end.
    /// </summary>
    public bool IsComboEnd(AI_PuzzleComboExcelEntity? row) =>
        row != null && GetComboList(row.comboName).All(step => step.index <= row.index);
}
