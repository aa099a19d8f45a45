/// <summary>Tables with made-up rows, loaded as files are.</summary>
internal static class Tables
{
    public static TManager With<TManager, TRow, TKey>(this TManager manager, params TRow[] rows)
        where TManager : DataWithIDManager<TRow, TKey>
        where TRow : DataWithID<TKey>
        where TKey : notnull
    {
        manager.DataStream = FileOf(rows);
        manager.Initialize(forceInit: true);
        return manager;
    }

    /// <summary>For the rest of this test the table has these rows; other tests keep the shipped ones.</summary>
    public static void Use<TRow>(params TRow[] rows)
    {
        var others = GameContext.Current.Tables;
        OwnContext.Enter().Tables = others.With(rows);
    }

    public static MemoryStream FileOf<TRow>(params TRow[] rows)
    {
        var file = new MemoryStream();
        TableFile.Write(file, rows);
        file.Position = 0;
        return file;
    }
}
