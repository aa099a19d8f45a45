namespace Morvia.Game.Entity;

/// <summary>Holds the rows of one table: all of them in file order, and the first row of each ID by that ID.</summary>
public abstract class DataWithIDManager<TRow, TKey> : ITableManager
    where TRow : DataWithID<TKey>
    where TKey : notnull
{
    private List<TRow> rows = [];
    private Dictionary<TKey, TRow> table = [];
    private bool isFrozen;

    /// <summary>The table's bytes, read and dropped by the next <see cref="Init"/>.</summary>
    public Stream? DataStream { get; set; }

    public bool IsInitialized { get; private set; }

    public Type RowType => typeof(TRow);

    public int Count => rows.Count;

    public void Initialize(bool forceInit = false) => Init(forceInit);

    public void Freeze() => isFrozen = true;

    /// <returns>Whether rows were loaded now. A broken file is an error and leaves the rows as they were.</returns>
    public virtual bool Init(bool forceInit = false)
    {
        if (IsInitialized && !forceInit) return false;
        if (DataStream is not { CanRead: true } stream) return false;

        DataStream = null;
        using (stream) SetRows(TableFile.Read<TRow>(stream));
        IsInitialized = true;
        return true;
    }

    public TRow? GetDataByID(TKey id) => GetTable().GetValueOrDefault(id);

    public List<TRow> GetList()
    {
        if (!IsInitialized) Init();
        return rows;
    }

    public Dictionary<TKey, TRow> GetTable()
    {
        if (!IsInitialized) Init();
        return table;
    }

    public void DelDataByID(TKey id)
    {
        if (GetTable().ContainsKey(id)) SetRows(rows.FindAll(row => !row.ID.Equals(id)));
    }

    /// <summary>An index of the rows by a value that several of them share; it follows the table when that loads anew.</summary>
    protected RowGroups<TGroup, TRow> GroupBy<TGroup>(Func<TRow, TGroup> group) where TGroup : notnull =>
        new(GetList, group);

    /// <summary>An index of the rows by a thing and its level; it follows the table in the same way.</summary>
    protected RowLevels<TThing, TRow> LevelsOf<TThing>(Func<TRow, TThing> thing, Func<TRow, int> level) where TThing : notnull =>
        new(GetList, thing, level);

    protected RowIndex<TRow, TIndex> IndexRows<TIndex>(Func<List<TRow>, TIndex> build) => new(GetList, build);

    /// <summary>Drops the rows that do not fit, for tables that hold switched-off rows.</summary>
    protected void KeepRows(Predicate<TRow> fits) => SetRows(rows.FindAll(fits));

    private void SetRows(List<TRow> newRows)
    {
        if (isFrozen) throw new InvalidOperationException($"{GetType().Name} is shared and never changes; make a new TableSet");
        var index = new Dictionary<TKey, TRow>(newRows.Count);
        foreach (var row in newRows) index.TryAdd(row.ID, row);
        rows = newRows;
        table = index;
    }
}
