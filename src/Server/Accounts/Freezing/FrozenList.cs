using Files;

namespace ZarnGame.Server;

/// <summary>
/// The file in which whoever runs a server names the accounts that can't log in. It can be changed while the server runs, which follows it; see
/// <see cref="FrozenAccounts"/>.
/// </summary>
public sealed class FrozenList(string serverFolder)
{
    private readonly string path = Path.Combine(serverFolder, "frozen.txt");

    /// <summary>One for each line: the account's key, and behind it anything that helps to remember who it is.</summary>
    public IReadOnlyList<string> Lines => SafeFile.ReadLines(path);

    public HashSet<string> Keys => [.. Lines.Select(KeyOf)];

    /// <summary>Tells whether the file has changed.</summary>
    internal DateTime ChangedAt => File.GetLastWriteTimeUtc(path);

    /// <summary>The people with this key or name, the latest player first. It reads beside a running server.</summary>
    public IReadOnlyList<(string Key, string Name)> Find(string keyOrName) => Database.ReadBeside(
        Path.Combine(serverFolder, Database.FileName),
        "SELECT key, name FROM accounts WHERE is_computer = 0 AND (key = $0 OR name = $1) ORDER BY last_seen DESC",
        static row => (row.GetString(0), row.GetString(1)),
        keyOrName, keyOrName.ToLowerInvariant());

    public void Freeze(string key, string name) => Write([.. Lines.Where(line => KeyOf(line) != key), $"{key} {name}"]);

    public void Free(string key) => Write([.. Lines.Where(line => KeyOf(line) != key)]);

    private static string KeyOf(string line) => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[0];

    /// <summary>A server that reads it meanwhile finds the old file or the new one.</summary>
    private void Write(List<string> lines) => SafeFile.WriteLines(path, lines);
}
