using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace ZarnGame.Server;

/// <summary>
/// A table of Protocol Buffers records. Whatever a transaction changes in the records it got from here is saved with it or undone with it.
/// Keep keys between transactions, never records: a rollback replaces the objects.
/// </summary>
/// <typeparam name="TKey"><c>string</c>, <c>int</c> or <c>long</c>.</typeparam>
public abstract class RecordTable<TKey, TRecord>(string name) : RecordTable
    where TKey : notnull
    where TRecord : class
{
    private readonly List<(string Name, Func<TRecord, object?> ValueOf)> columns = [];
    private readonly Dictionary<TKey, Entry> cache = [];
    private readonly Dictionary<TKey, Entry> opened = [];
    private readonly Dictionary<TKey, byte[]> peeked = [];
    private readonly MemoryStream encoded = new();
    private string? upsert;

    /// <summary>How many records stay in memory between transactions.</summary>
    protected virtual int CacheSize => 2000;

    /// <summary>True for records that belong to their dates, and are found again when these come. They stay when a clock is put back.</summary>
    protected virtual bool KeepsDates => false;

    private Database Database => Server.Database;

    /// <summary>Like <see cref="Find"/>, for a record that must exist.</summary>
    public TRecord this[TKey key] => Find(key) ?? throw new KeyNotFoundException($"The table {name} has no record {key}.");

    /// <summary>The record, free to be changed; <c>null</c> if there is none.</summary>
    public TRecord? Find(TKey key) => Open(key).Record;

    public bool TryFind(TKey key, [NotNullWhen(true)] out TRecord? record) => (record = Find(key)) != null;

    /// <summary>The record for reading only. It is cheaper than <see cref="Find"/>, which encodes every record again to see whether it changed.</summary>
    public TRecord? Peek(TKey key)
    {
        var record = Load(key).Record;
        if (Server.Options.VerifiesPeeks && record != null && !opened.ContainsKey(key) && !peeked.ContainsKey(key))
        {
            Server.Enlist(this);
            peeked[key] = StoredForm.Write(record);
        }
        return record;
    }

    /// <summary>Adds the record, or replaces the one with this key.</summary>
    public TRecord Put(TKey key, TRecord record) => Open(key).Record = record;

    /// <summary>Adds a record whose key has never been used, which saves looking for an older one.</summary>
    public void PutNew(TKey key, TRecord record)
    {
        Server.Enlist(this);
        opened[key] = cache[key] = new Entry { Record = record };
    }

    public void Remove(TKey key) => Open(key).Record = null;

    /// <summary>The next of the numbers 1, 2, 3 … for this table. None is handed out twice.</summary>
    public int NextKey() => checked((int)Get<CounterTable>().Next(name));

    /// <summary>
    /// The keys that an SQL clause over <c>key</c> and the indexed columns selects: <c>Keys($"WHERE score > {least} ORDER BY score LIMIT {count}")</c>.
    /// Interpolated values become parameters. The query sees the changes of the running transaction.
    /// </summary>
    public List<TKey> Keys(FormattableString clause) => Query("key", clause, static row => row.GetFieldValue<TKey>(0));

    /// <summary>
    /// Like <see cref="Keys"/>, as work for the pool: for a search that has to look at all rows, however many there are. It doesn't see what isn't
    /// committed yet.
    /// </summary>
    public Func<List<TKey>> KeysOnPool(FormattableString clause)
    {
        var query = QueryFor("key", clause);
        return () => Database.ReadApart(query, static row => row.GetFieldValue<TKey>(0), clause.GetArguments());
    }

    /// <summary>The records that <see cref="Keys"/> selects, free to be changed.</summary>
    public List<TRecord> FindAll(FormattableString clause) => Keys(clause).ConvertAll(key => this[key]);

    /// <summary>The records that <see cref="Keys"/> selects, for reading only.</summary>
    public List<TRecord> PeekAll(FormattableString clause) => Keys(clause).ConvertAll(key => Peek(key)!);

    public int Count(FormattableString clause) => Query("count(*)", clause, static row => row.GetInt32(0))[0];

    /// <summary>False if the record would have to be read from the database first.</summary>
    internal bool IsInMemory(TKey key) => cache.ContainsKey(key);

    /// <summary>Reads the records before an answer that needs many of them; <c>null</c> if they are in memory.</summary>
    internal Preparation? MissingInMemory(IReadOnlyCollection<TKey> keys) =>
        keys.All(IsInMemory) ? null : Preparation.OnLoop($"{name} {string.Join(' ', keys)}", ReadInPieces(keys));

    /// <summary>Reads those of the records that aren't in memory, some in each piece of a <see cref="Preparation"/>.</summary>
    internal IEnumerable ReadInPieces(IEnumerable<TKey> keys)
    {
        const int Most = 5;
        foreach (var piece in keys.Where(key => !IsInMemory(key)).Chunk(Most))
        {
            foreach (var key in piece) Peek(key);
            yield return null;
        }
    }

    /// <summary>
    /// Declares a column to search and sort by; call it in the constructor. Its values are texts, numbers, flags, enumerations or times. When they are
    /// computed in another way than before, the column needs a new name: only new columns are filled for the records that are there already.
    /// </summary>
    protected void Index(string column, Func<TRecord, object?> valueOf) => columns.Add((column, valueOf));

    internal override void CreateSchema()
    {
        var existing = Database.Read("SELECT name FROM pragma_table_info($0)", static row => row.GetString(0), name);
        if (existing.Count == 0) Database.Write($"CREATE TABLE [{name}] (key PRIMARY KEY NOT NULL, record BLOB NOT NULL)");
        var missing = columns.FindAll(column => !existing.Contains(column.Name));
        foreach (var (column, _) in missing)
        {
            Database.Write($"ALTER TABLE [{name}] ADD COLUMN [{column}]");
            // With the key, so that a search for keys reads nothing but the index.
            Database.Write($"CREATE INDEX [{name}_{column}] ON [{name}] ([{column}], key)");
        }
        if (missing.Count == 0 || existing.Count == 0) return;
        foreach (var key in Keys($"")) Open(key).Stored = [];
    }

    internal override void Flush()
    {
        foreach (var (key, before) in peeked)
        {
            if (!opened.ContainsKey(key) && !StoredForm.Write(cache[key].Record).AsSpan().SequenceEqual(before))
                throw new InvalidOperationException($"The record {key} of {name} was changed after Peek. Use Find to change a record.");
        }
        foreach (var (key, entry) in opened)
        {
            if (entry.Record != null) WriteIfChanged(key, entry, entry.Record);
            else if (entry.Stored != null)
            {
                Database.Write($"DELETE FROM [{name}] WHERE key = $0", key);
                entry.Stored = null;
            }
        }
    }

    internal override void EndTransaction(bool kept)
    {
        if (!kept)
        {
            foreach (var key in opened.Keys.Concat(peeked.Keys)) cache.Remove(key);
        }
        opened.Clear();
        peeked.Clear();
        if (cache.Count > CacheSize) cache.Clear();
    }

    internal override void MoveBack(FutureTimes future)
    {
        if (KeepsDates) return;
        foreach (var record in FindAll($"")) future.MoveBack(record);
    }

    private Entry Open(TKey key)
    {
        Server.Enlist(this);
        if (!opened.TryGetValue(key, out var entry)) opened[key] = entry = Load(key);
        return entry;
    }

    private Entry Load(TKey key)
    {
        if (cache.TryGetValue(key, out var entry)) return entry;
        // Enlisting makes the table trim its cache when the transaction ends.
        Server.Enlist(this);
        var bytes = Database.Read($"SELECT record FROM [{name}] WHERE key = $0", static row => row.GetFieldValue<byte[]>(0), key).FirstOrDefault();
        return cache[key] = new Entry { Stored = bytes, Record = bytes == null ? null : StoredForm.Read<TRecord>(bytes) };
    }

    /// <summary>Most records that a request opens stay as they were, so only a changed one gets an array of its own.</summary>
    private void WriteIfChanged(TKey key, Entry entry, TRecord record)
    {
        encoded.SetLength(0);
        StoredForm.Write(record, encoded);
        var bytes = encoded.GetBuffer().AsSpan(0, (int)encoded.Length);
        if (entry.Stored != null && bytes.SequenceEqual(entry.Stored)) return;
        var changed = bytes.ToArray();
        Write(key, entry, changed);
        entry.Stored = changed;
    }

    /// <summary>Most changes touch no column, and then no index has to be written.</summary>
    private void Write(TKey key, Entry entry, byte[] bytes)
    {
        object?[] values = [.. columns.Select(column => column.ValueOf(entry.Record!))];
        if (entry.Stored != null && entry.Columns?.SequenceEqual(values) == true) Database.Write($"UPDATE [{name}] SET record = $1 WHERE key = $0", key, bytes);
        else Database.Write(upsert ??= BuildUpsert(), [key, bytes, .. values]);
        entry.Columns = values;
    }

    private List<T> Query<T>(string selection, FormattableString clause, Func<Microsoft.Data.Sqlite.SqliteDataReader, T> readRow)
    {
        Flush();
        return Database.Read(QueryFor(selection, clause), readRow, clause.GetArguments());
    }

    private string QueryFor(string selection, FormattableString clause)
    {
        object[] parameters = [.. Enumerable.Range(0, clause.ArgumentCount).Select(static i => "$" + i)];
        return $"SELECT {selection} FROM [{name}] {string.Format(clause.Format, parameters)}";
    }

    /// <summary>An update in place writes only the pages that differ; a replaced row is written whole.</summary>
    private string BuildUpsert() =>
        $"INSERT INTO [{name}] (key, record{string.Concat(columns.Select(static column => $", [{column.Name}]"))}) " +
        $"VALUES ({string.Join(", ", Enumerable.Range(0, columns.Count + 2).Select(static i => "$" + i))}) " +
        $"ON CONFLICT (key) DO UPDATE SET record = $1{string.Concat(columns.Select(static (column, i) => $", [{column.Name}] = ${i + 2}"))}";

    private sealed class Entry
    {
        public TRecord? Record { get; set; }

        /// <summary>What the database holds; <c>null</c> if it has no row.</summary>
        public byte[]? Stored { get; set; }

        /// <summary>The values of the row's columns; <c>null</c> until the first write.</summary>
        public object?[]? Columns { get; set; }
    }
}
