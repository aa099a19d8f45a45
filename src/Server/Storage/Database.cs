using Files;
using Microsoft.Data.Sqlite;

namespace ZarnGame.Server;

/// <summary>
/// The SQLite file. The transactions of one batch are savepoints inside one SQL transaction, so that they share a commit; both begin
/// only with the first write.
/// </summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "server.db";

    private readonly Dictionary<string, SqliteCommand> commands = [];
    private readonly FileStream folderLock;
    private readonly SqliteConnection connection;
    private bool hasTransaction;

    public Database(string folder)
    {
        FilePath = Path.GetFullPath(Path.Combine(folder, FileName));
        folderLock = LockFolder();
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = FilePath, Pooling = false, DefaultTimeout = 2 }.ToString());
        try
        {
            if (!File.Exists(FilePath)) Create();
            Open();
        }
        catch (Exception fault)
        {
            Dispose();
            if (fault is SqliteException sqlite) throw Explain(sqlite);
            throw;
        }
    }

    public string FilePath { get; }

    /// <summary>The game's version without its build, so that a release which raises it also keeps earlier programs away from its data.</summary>
    private static int SchemaVersion => int.Parse(GameContent.Version.GetVersionStrWithoutBuild());

    private string WalPath => FilePath + "-wal";

    /// <summary>False for an empty -wal file, which SQLite leaves beside a damaged database.</summary>
    private bool HasWal => new FileInfo(WalPath) is { Exists: true, Length: > 0 };

    /// <summary>Whether anything was written since the last <see cref="EndSavepoint"/>.</summary>
    public bool HasChanges { get; private set; }

    /// <summary>Runs a query whose parameters are named $0, $1 and so on.</summary>
    public List<T> Read<T>(string sql, Func<SqliteDataReader, T> readRow, params object?[] values)
    {
        try
        {
            return ReadRows(Prepare(sql, values), readRow);
        }
        catch (SqliteException fault) when (IsFileFault(fault))
        {
            throw Explain(fault);
        }
    }

    /// <summary>Like <see cref="Read"/>, but for any thread. It has a connection of its own, so it doesn't see what isn't committed yet.</summary>
    public List<T> ReadApart<T>(string sql, Func<SqliteDataReader, T> readRow, params object?[] values) => ReadBeside(FilePath, sql, readRow, values);

    /// <summary>For tools: a server may be using the file.</summary>
    /// <exception cref="StorageException">There is no such file, or it can't be read.</exception>
    public static List<T> ReadBeside<T>(string path, string sql, Func<SqliteDataReader, T> readRow, params object?[] values)
    {
        using var own = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Mode = SqliteOpenMode.ReadOnly, Pooling = false, DefaultTimeout = 2 }.ToString());
        try
        {
            own.Open();
            using var command = new SqliteCommand(sql, own);
            return ReadRows(Fill(command, values), readRow);
        }
        catch (SqliteException fault)
        {
            throw new StorageException($"{path} can't be read: {fault.Message}", fault);
        }
    }

    public void Write(string sql, params object?[] values)
    {
        if (!hasTransaction) Execute("BEGIN IMMEDIATE");
        hasTransaction = true;
        if (!HasChanges) Execute("SAVEPOINT work");
        HasChanges = true;
        Execute(sql, values);
    }

    /// <summary>Keeps or undoes what was written since the last call.</summary>
    public void EndSavepoint(bool keep)
    {
        if (!HasChanges) return;
        if (!keep) Execute("ROLLBACK TO work");
        Execute("RELEASE work");
        HasChanges = false;
    }

    /// <summary>Returns once everything that was kept is on disk.</summary>
    public void Commit()
    {
        if (!hasTransaction) return;
        Execute("COMMIT");
        hasTransaction = false;
    }

    public void Dispose()
    {
        foreach (var command in commands.Values) command.Dispose();
        connection.Dispose();
        folderLock.Dispose();
    }

    private static List<T> ReadRows<T>(SqliteCommand query, Func<SqliteDataReader, T> readRow)
    {
        using var reader = query.ExecuteReader();
        List<T> rows = [];
        while (reader.Read()) rows.Add(readRow(reader));
        return rows;
    }

    private FileStream LockFolder()
    {
        try
        {
            var folder = Path.GetDirectoryName(FilePath)!;
            if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
            else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            return SafeFile.TryHold(FilePath + ".lock")
                ?? throw new StorageException($"{FilePath} is in use by another server or game. Close that one, or choose another data folder.")
                    .InChinese($"{FilePath} 正由另一個伺服器或遊戲使用。請先關閉它，或改用其他資料夾。");
        }
        catch (Exception fault) when (fault is UnauthorizedAccessException or IOException and not StorageException)
        {
            throw new StorageException($"{FilePath} can't be opened: {fault.Message}", fault).InChinese($"無法開啟 {FilePath}：{fault.Message}");
        }
    }

    /// <summary>The file gets its name once something is in it, so an empty one has lost its content, even if this is cut off.</summary>
    private void Create()
    {
        if (HasWal)
        {
            throw new StorageException(
                $"{FilePath} is missing, but its latest changes are still in {WalPath}. Put it back, or move that file away, too, to start without accounts.")
                .InChinese($"找不到 {FilePath}，但最新的變更還在 {WalPath} 裡。請把它放回原處；若要從頭開始，請把後者也移走。");
        }
        var draft = FilePath + ".new";
        File.Delete(draft);
        using (var own = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = draft, Pooling = false }.ToString()))
        {
            own.Open();
            using var command = new SqliteCommand($"PRAGMA user_version = {SchemaVersion}", own);
            command.ExecuteNonQuery();
        }
        File.Move(draft, FilePath);
    }

    private void Open()
    {
        // SQLite would take it for a new file, and delete the changes that aren't in it yet.
        if (new FileInfo(FilePath).Length == 0) throw Damaged(null);
        connection.Open();
        // Both checks come before the first write, so that a refused file stays as it is. Closing it would write the -wal file into it.
        WriteChangesOnClose(false);
        var version = Read("PRAGMA user_version", static row => row.GetInt64(0))[0];
        if (version > SchemaVersion)
        {
            throw new StorageException($"{FilePath} was written by a newer version of the game. Update the game to use it.")
                .InChinese($"{FilePath} 來自較新版本的遊戲。請先更新遊戲。");
        }
        if (Read("PRAGMA quick_check(1)", static row => row.GetString(0)) is not ["ok"]) throw Damaged(null);
        WriteChangesOnClose(true);
        Execute("PRAGMA journal_mode = WAL");
        Execute("PRAGMA synchronous = FULL");
        if (version < SchemaVersion) Execute($"PRAGMA user_version = {SchemaVersion}");
    }

    private void WriteChangesOnClose(bool isOn) =>
        SQLitePCL.raw.sqlite3_db_config(connection.Handle!, SQLitePCL.raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, isOn ? 0 : 1, out _);

    private void Execute(string sql, params object?[] values)
    {
        try
        {
            Prepare(sql, values).ExecuteNonQuery();
        }
        catch (SqliteException fault) when (IsFileFault(fault))
        {
            throw Explain(fault);
        }
    }

    private SqliteCommand Prepare(string sql, object?[] values)
    {
        if (!commands.TryGetValue(sql, out var command)) commands[sql] = command = new SqliteCommand(sql, connection);
        return Fill(command, values);
    }

    private static SqliteCommand Fill(SqliteCommand command, object?[] values)
    {
        command.Parameters.Clear();
        for (var i = 0; i < values.Length; i++)
        {
            command.Parameters.AddWithValue("$" + i, values[i] switch
            {
                null => DBNull.Value,
                DateTime time => time.Ticks,
                var value => value,
            });
        }
        return command;
    }

    /// <summary>False for mistakes in a statement, which fail one transaction only.</summary>
    private static bool IsFileFault(SqliteException fault) =>
        fault.SqliteErrorCode is not (SQLitePCL.raw.SQLITE_ERROR or SQLitePCL.raw.SQLITE_CONSTRAINT or SQLitePCL.raw.SQLITE_MISMATCH
            or SQLitePCL.raw.SQLITE_TOOBIG or SQLitePCL.raw.SQLITE_RANGE);

    private StorageException Explain(SqliteException fault) => fault.SqliteErrorCode switch
    {
        SQLitePCL.raw.SQLITE_FULL => Full(fault),
        // The index of the -wal file, which every start makes anew, has found no space.
        SQLitePCL.raw.SQLITE_IOERR when fault.SqliteExtendedErrorCode == SQLitePCL.raw.SQLITE_IOERR_SHMSIZE => Full(fault),
        SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB => Damaged(fault),
        _ => new StorageException($"{FilePath} can't be used: {fault.Message}", fault).InChinese($"無法使用 {FilePath}：{fault.Message}"),
    };

    private StorageException Full(SqliteException fault) =>
        new StorageException($"{FilePath} can't be written because the disk is full. Free some space and start again.", fault)
            .InChinese($"磁碟已滿，無法寫入 {FilePath}。請清出一些空間，再重新啟動。");

    private StorageException Damaged(Exception? cause) => HasWal
        ? new StorageException($"{FilePath} is damaged, or {WalPath} belongs to another one. If you have just put back a backup, move the latter away.", cause)
            .InChinese($"{FilePath} 已損壞，或 {WalPath} 屬於另一個檔案。如果剛還原了備份，請把後者移走。")
        : new StorageException($"{FilePath} is damaged. Restore it from a backup, or move it away to start without its accounts.", cause)
            .InChinese($"{FilePath} 已損壞。請用備份還原；若要從頭開始，請把它移走。");
}
