namespace Morvia.Game.Entity;

public sealed class LargeTutorialExcelManager : ExcelManager<LargeTutorialExcelManager, LargeTutorialExcelEntity, string>
{
    private readonly RowGroups<string, LargeTutorialExcelEntity> idTable;

    public LargeTutorialExcelManager() => idTable = GroupBy(row => row.tutorialId);

    /// <summary>The lines of a conversation in their order; of two with the same number the later one counts.</summary>
    public List<LargeTutorialExcelEntity> GetListOfSingleID(string id) =>
        [.. (idTable.Find(id) ?? []).GroupBy(row => row.sequence).OrderBy(line => line.Key).Select(line => line.Last())];
}
