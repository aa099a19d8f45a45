namespace Morvia.Game.Entity;

/// <summary>A table of positions that a player walks through: the negative ones once, those from 0 on for ever.</summary>
public abstract class CycleExcelManager<TManager, TRow> : ExcelManager<TManager, TRow, int>
    where TManager : CycleExcelManager<TManager, TRow>, new()
    where TRow : DataWithID<int>
{
    /// <summary>The number of positions that repeat.</summary>
    public int cycleNum => GetTable().Keys.Count(static id => id >= 0);

    /// <summary>Where a new player starts; <see cref="int.MaxValue"/> for an empty table.</summary>
    public int GetMinIndex() => GetTable().Keys.DefaultIfEmpty(int.MaxValue).Min();

    public int GetNextChestID(int nowID) => nowID + 1 < 0 || cycleNum == 0 ? nowID + 1 : (nowID + 1) % cycleNum;
}
