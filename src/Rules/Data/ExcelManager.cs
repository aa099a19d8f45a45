namespace Morvia.Game.Entity;

/// <summary>Gives a table's manager its one shared instance, made on first use.</summary>
public abstract class ExcelManager<TManager, TRow, TKey> : DataWithIDManager<TRow, TKey>
    where TManager : ExcelManager<TManager, TRow, TKey>, new()
    where TRow : DataWithID<TKey>
    where TKey : notnull
{
    public static TManager Instance { get; } = new();
}
