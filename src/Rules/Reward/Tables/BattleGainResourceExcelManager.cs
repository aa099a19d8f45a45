/*
 * Groups the battle resource rows by mainId once, at construction; a lookup returns a new list,
 * empty for an unknown id, that callers may change.
 */
namespace Morvia.Game.Entity;

public sealed class BattleGainResourceExcelManager : ExcelManager<BattleGainResourceExcelManager, BattleGainResourceExcelEntity, int>
{
    public const string LadderWin = "LadderWin";

    private readonly RowGroups<string, BattleGainResourceExcelEntity> byMain;

    public BattleGainResourceExcelManager() => byMain = GroupBy(row => row.mainId);

    public List<BattleGainResourceExcelEntity> GetAllBattleGainResourceByMainID(string mainId) => [.. byMain.Find(mainId) ?? []];
}
