/*
 * Groups rules by ruleBaseAIId at construction. The lookup does not sort by priority, and gives an
 * empty list for an unknown id.
 */
namespace Morvia.Game.Entity;

public sealed class AI_RuleBaseDetailExcelManager : ExcelManager<AI_RuleBaseDetailExcelManager, AI_RuleBaseDetailExcelEntity, string>
{
    private readonly RowGroups<string, AI_RuleBaseDetailExcelEntity> detailTable;

    public AI_RuleBaseDetailExcelManager() => detailTable = GroupBy(row => row.ruleBaseAIId);

    public List<AI_RuleBaseDetailExcelEntity> GetDetialList(string ruleBaseId) => detailTable.Find(ruleBaseId) ?? [];
}
