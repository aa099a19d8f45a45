namespace Morvia.Game.Entity;

public sealed class PlayerLevelUpExcelManager : ExcelManager<PlayerLevelUpExcelManager, PlayerLevelUpExcelEntity, int>
{
    private readonly RowIndex<PlayerLevelUpExcelEntity, Dictionary<int, PlayerLevelUpExcelEntity>> lvDataTable;

    public PlayerLevelUpExcelManager() =>
        lvDataTable = IndexRows(rows =>
        {
            var table = new Dictionary<int, PlayerLevelUpExcelEntity>();
            foreach (var row in rows) table[row.lv] = row;
            return table;
        });

    /// <summary>The highest account level; 0 before the table is loaded, -1 when it has no rows.</summary>
    public int GetMaxLv => !IsInitialized ? 0 : lvDataTable.Value.Keys.DefaultIfEmpty(-1).Max();

    public override bool Init(bool forceInit = false) => (IsInitialized && !forceInit) || base.Init(forceInit);

    public PlayerLevelUpExcelEntity? GetDataByLv(int level) => lvDataTable.Value.GetValueOrDefault(level);

    public PlayerLevelUpExcelEntity? GetNextLevelDataByLv(int level) => GetDataByLv(level + 1);

    public int GetCulmulatedExp(int lv, int exp) => exp + (GetDataByLv(lv)?.cumulativeExp ?? 0);

    /// <summary>The account level that a total of experience reaches, and what is left within it.</summary>
    public (int Level, int Exp) GetLvExpFromCul(int culumateExp)
    {
        var next = 1;
        var rest = culumateExp;
        while (GetDataByLv(next) is { } row && rest >= row.requireExp)
        {
            rest -= row.requireExp;
            next++;
        }
        return (next - 1, rest);
    }
}
