namespace Morvia.Game.Entity;

public sealed class GiftItemGroupExcelManager : ExcelManager<GiftItemGroupExcelManager, GiftItemGroupExcelEntity, string>
{
    /// <summary>The group whose number is the index modulo the number of groups; the rule's first group if none has that number.</summary>
    public GiftItemGroupExcelEntity? GetCurrentGroupExcel(string itemRuleId, int index) =>
        GetAllSubitems(itemRuleId) is [var first, ..] groups ? groups.Find(group => group.groupIndex == index % groups.Count) ?? first : null;

    public GiftItemGroupExcelEntity? GetNextGroupExcel(string itemRuleId, int index) => GetCurrentGroupExcel(itemRuleId, index + 1);

    public List<GiftItemGroupExcelEntity> GetAllSubitems(string itemRuleId) =>
        [.. GetList().Where(row => row.itemRuleId == itemRuleId).DistinctBy(static row => row.groupIndex)];
}
