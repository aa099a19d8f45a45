namespace ZarnGame.Server;

/// <summary>The part of <see cref="RecordTable{TKey, TRecord}"/> that the server drives.</summary>
public abstract class RecordTable : ServerService
{
    /// <summary>Creates the table, and adds and fills the columns that the file doesn't have yet.</summary>
    internal abstract void CreateSchema();

    /// <summary>Writes the records that the running transaction has changed.</summary>
    internal abstract void Flush();

    /// <summary>After a rollback the cached copies of the transaction's records are dropped, to be read again when needed.</summary>
    internal abstract void EndTransaction(bool kept);

    /// <summary>The clock was put back.</summary>
    internal abstract void MoveBack(FutureTimes future);
}
