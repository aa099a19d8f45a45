using System.Text;

namespace ZarnGame.Client;

/// <summary>
/// Lists the bundles of a folder. After a first line "AssetBundleManifest", each line holds a bundle's file name, the SHA-256 of that file in
/// lower-case hexadecimal, and the names of the bundles it depends on, separated by spaces.
/// </summary>
public sealed class AssetBundleManifest
{
    private readonly OrderedDictionary<string, (string Hash, string[] Dependencies)> bundles = [];

    public IEnumerable<string> Names => bundles.Keys;

    public static string HashOf(byte[] bundle) => Convert.ToHexStringLower(System.Security.Cryptography.SHA256.HashData(bundle));

    /// <returns><c>null</c> if the bytes are missing or no manifest. Lines with names that are unfit for a path are dropped.</returns>
    public static AssetBundleManifest? Parse(byte[]? bytes)
    {
        const StringSplitOptions words = StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries;
        if (bytes is null || Encoding.UTF8.GetString(bytes).Split('\n', words) is not [ZezAssetBundleReader.NAME_AssetBundleManifest, .. var lines])
            return null;
        var manifest = new AssetBundleManifest();
        foreach (var line in lines.Select(static line => line.Split(' ', words)))
        {
            if (line is [var name, var hash, .. var dependencies] && line.All(Config.IsPlainName)) manifest.bundles.TryAdd(name, (hash, dependencies));
        }
        return manifest;
    }

    /// <returns><c>null</c> if the bundle isn't listed.</returns>
    public string? GetHash(string name) => bundles.TryGetValue(name, out var bundle) ? bundle.Hash : null;

    /// <summary>Direct and indirect ones.</summary>
    public List<string> GetAllDependencies(string name)
    {
        List<string> found = [name];
        for (var i = 0; i < found.Count; i++)
        {
            if (bundles.TryGetValue(found[i], out var bundle)) found.AddRange([.. bundle.Dependencies.Except(found)]);
        }
        return found[1..];
    }
}
