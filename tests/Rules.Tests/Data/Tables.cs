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

    public static MemoryStream FileOf<TRow>(params TRow[] rows)
    {
        var file = new MemoryStream();
        TableFile.Write(file, rows);
        file.Position = 0;
        return file;
    }
}
