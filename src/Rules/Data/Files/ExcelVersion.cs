namespace ZarnGame;

/// <summary>The published list of tables or maps: each name with the hash of its file, as "name:hash;name:hash".</summary>
public class ExcelVersion
{
    public const string HashNotFound = "HashNotFound";

    /// <summary>In the order in which the names first stood in the list.</summary>
    public OrderedDictionary<string, string> hashDic { get; } = [];

    /// <summary>Replaces the list. Parts that are no pair of name and hash are left out, and so is a repeated name.</summary>
    public void LoadFromString(string text)
    {
        hashDic.Clear();
        foreach (var part in text.Split(';'))
            if (part.Split(':') is [string name, string hash]) AddSingleVersion(name, hash);
    }

    public bool CheckHash(string name, string hash) => hashDic.TryGetValue(name, out string? held) && held == hash;

    public string GetHash(string name) => hashDic.GetValueOrDefault(name, HashNotFound);

    public List<string> getNames() => [.. hashDic.Keys];

    /// <returns>False when the name is held already; its hash then stays.</returns>
    public bool AddSingleVersion(string name, string hash) => hashDic.TryAdd(name, hash);

    public override string ToString() => string.Join(';', hashDic.Select(entry => $"{entry.Key}:{entry.Value}"));
}
