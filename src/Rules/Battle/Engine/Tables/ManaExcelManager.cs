namespace Morvia.Game.Entity;

public sealed class ManaExcelManager : ExcelManager<ManaExcelManager, ManaExcelEntity, int>
{
    /// <summary>The first row whose span holds the turn decides; beyond all spans the first row does.</summary>
    public int GetManaGained(int turn)
    {
        var rows = GetList();
        foreach (var row in rows)
            if (row.startTurn <= turn && turn <= row.endTurn) return row.manaGained;
        return rows.Count > 0 ? rows[0].manaGained : 0;
    }
}
