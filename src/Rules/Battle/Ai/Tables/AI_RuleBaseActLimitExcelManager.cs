/*
 * Groups the limit rows by actLimitId once, at construction. A lookup spreads the found group into
 * a new list, which is empty for an unknown id.
 */
namespace Morvia.Game.Entity;

public sealed class AI_RuleBaseActLimitExcelManager : ExcelManager<AI_RuleBaseActLimitExcelManager, AI_RuleBaseActLimitExcelEntity, string>
{
    private readonly RowGroups<string, AI_RuleBaseActLimitExcelEntity> limitTable;

    public AI_RuleBaseActLimitExcelManager() => limitTable = GroupBy(row => row.actLimitId);

    /// <summary>A copy that callers may sort.</summary>
    public List<AI_RuleBaseActLimitExcelEntity> GetLimitListById(string actLimitId) => [.. limitTable.Find(actLimitId) ?? []];
}
