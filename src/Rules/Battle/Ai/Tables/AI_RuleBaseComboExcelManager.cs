/*
 * Groups combo steps by comboName at construction, and tells from the step indexes whether a row
 * closes its combo.
 */
namespace Morvia.Game.Entity;

public sealed class AI_RuleBaseComboExcelManager : ExcelManager<AI_RuleBaseComboExcelManager, AI_RuleBaseComboExcelEntity, string>
{
    private readonly RowGroups<string, AI_RuleBaseComboExcelEntity> comboTable;

    public AI_RuleBaseComboExcelManager() => comboTable = GroupBy(row => row.comboName);

    public List<AI_RuleBaseComboExcelEntity> GetComboList(string comboName) => comboTable.Find(comboName) ?? [];

    /// <summary>
    /// Holds if no step of the combo has a higher index: of steps 1, 2 and 3, only 3 passes.
    /// </summary>
    public bool IsComboEnd(AI_RuleBaseComboExcelEntity? row) =>
        row != null && GetComboList(row.comboName).All(step => step.index <= row.index);
}
