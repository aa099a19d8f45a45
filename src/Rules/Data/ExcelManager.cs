namespace Morvia.Game.Entity;

/// <summary>Gives a table's manager its instance in the current context's <see cref="TableSet"/>.</summary>
public abstract class ExcelManager<TManager, TRow, TKey> : DataWithIDManager<TRow, TKey>
    where TManager : ExcelManager<TManager, TRow, TKey>, new()
    where TRow : DataWithID<TKey>
    where TKey : notnull
{
    public static TManager Instance => GameContext.Current.Tables.Get<TManager>();
}
