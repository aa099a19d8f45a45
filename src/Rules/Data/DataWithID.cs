using System.ComponentModel;

namespace Morvia.Game.Entity;

/// <summary>
/// A row of a static table. Rows are shared by everybody, so nothing changes them after loading, and copies of what
/// refers to them share them too.
/// </summary>
[ImmutableObject(true)]
public abstract class DataWithID<TKey> where TKey : notnull
{
    public abstract TKey ID { get; }
}
