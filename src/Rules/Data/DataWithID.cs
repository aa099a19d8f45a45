namespace Morvia.Game.Entity;

/// <summary>A row of a static table. Rows are shared by everybody, so nothing changes them after loading.</summary>
public abstract class DataWithID<TKey> where TKey : notnull
{
    public abstract TKey ID { get; }
}
