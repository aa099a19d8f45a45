/*
 * Groups the rows by groupId once and draws one from a group by weight.
 */
namespace Morvia.Game.Entity;

public sealed class SpeicalBuffGroupExcelManager : ExcelManager<SpeicalBuffGroupExcelManager, SpeicalBuffGroupExcelEntity, int>
{
    private readonly RowGroups<string, SpeicalBuffGroupExcelEntity> byGroup;

    public SpeicalBuffGroupExcelManager() => byGroup = GroupBy(row => row.groupId);

    /// <summary>A row of the group, drawn by the rows' chances.</summary>
    public SpeicalBuffGroupExcelEntity? GetRandomBuff_FromGroup(string groupId)
    {
        if (byGroup.Find(groupId) is not { } rows) return null;
        var drawn = RandomGenerator.nextInt(0, rows.Sum(row => row.chance));
        var sum = 0;
        // Adds up chances until they pass the drawn number. With chances 2 and 3, a draw of 1
        // gives the first row and 2 the second.
        return rows.Find(row => (sum += row.chance) > drawn);
    }
}
