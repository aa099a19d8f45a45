/*
 * Fills a table of open bundles at start-up and serves assets from it. GetAllAssetBundles compares
 * the shipped manifest with the storage's, and the latter decides which bundles are wanted and
 * which hash each must have. Each bundle is then read from the shipped folder or obtained through
 * Download, and opened. GetAsset finds only what the last such run has opened, since every run
 * starts by unloading the table.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Holds the bundles that the storage's manifest names: the shipped file where its hash is the same, a cached download otherwise.</summary>
public sealed class ZezAssetBundleReader
{
    /// <summary>
    /// Also the first line that AssetBundleManifest.Parse demands of a manifest.
    /// </summary>
    public const string NAME_AssetBundleManifest = "AssetBundleManifest";

    private readonly Dictionary<string, AssetBundle> assetBundleTable = [];

    public enum EReadAssetBundleFinishCode
    {
        Success = 0,
        /// <summary>
        /// Either manifest, the shipped or the storage's, is missing or unreadable; no bundle is
        /// open then.
        /// </summary>
        ManifestFail = -1,
        SomeFailed = -2,
    }

    public static ZezAssetBundleReader Instance => GameContext.Current.Get<ZezAssetBundleReader>();

    /// <summary>
    /// The version matters only for the storage's path.
    /// </summary>
    public static string GetAB_DirectoryPath(bool isShipped, string version) =>
        (isShipped ? $"{Config.StreamAddressForABLoad}{Config.DeviceType}/" : Config.DeviceFolder(version)) + Config.BundleFolder;

    /// <summary>
    /// The manifest has the same name as the folder it lies in: for a folder "ab" the path ends in
    /// "ab/ab".
    /// </summary>
    public static string GetAB_ManifestPath(bool isShipped, string version) => $"{GetAB_DirectoryPath(isShipped, version)}/{Config.BundleFolder}";

    public async Task<(EReadAssetBundleFinishCode Code, int totalAB, int successAB)> GetAllAssetBundles(string version, CancellationToken token = default)
    {
        ClearAssetBundleTable();
        // The shipped manifest is read first; without it the storage isn't asked.
        if (AssetBundleManifest.Parse(DownloadCache.ReadFile(GetAB_ManifestPath(isShipped: true, version))) is not { } shipped
            || AssetBundleManifest.Parse((await ServerRoute.Current.Storage.Get(GetAB_ManifestPath(isShipped: false, version), token)).Bytes) is not { } cloud)
            return (EReadAssetBundleFinishCode.ManifestFail, 0, 0);

        foreach (var name in cloud.Names)
        {
            var hash = cloud.GetHash(name)!;
            // A bundle that the shipped manifest lacks has a null hash there, which never matches,
            // so it is downloaded.
            var isShipped = hash == shipped.GetHash(name);
            var path = $"{GetAB_DirectoryPath(isShipped, version)}/{name}";
            var (bytes, error) = isShipped ? (await Worker.Run(() => DownloadCache.ReadFile(path), token), "Load Failed") : await Download(path, hash, token);
            token.ThrowIfCancellationRequested();
            // A bundle that fails is logged and skipped, and the others still load.
            if (AssetBundle.Open(name, bytes) is { } bundle) assetBundleTable[name] = bundle;
            else Log.Error($"Cannot Load AssetBundle[{name}] from {(isShipped ? "StreamingAsset" : "Server")} with Error={error}");
        }
        var total = cloud.Names.Count();
        // With 5 bundles listed and 4 opened this gives SomeFailed, 5, 4.
        return (assetBundleTable.Count == total ? EReadAssetBundleFinishCode.Success : EReadAssetBundleFinishCode.SomeFailed, total, assetBundleTable.Count);
    }

    public T? GetAsset<T>(string bundleName, string assetName) where T : class
    {
        if (!assetBundleTable.TryGetValue(bundleName, out var bundle)) Log.Error($"Cannot Get AssetBundle {bundleName}");
        else if (bundle.LoadAsset<T>(assetName) is { } asset) return asset;
        else Log.Error($"Cannot Get AssetBundle {typeof(T).FullName} / {bundleName} / {assetName}");
        return null;
    }

    public void ClearAssetBundleTable()
    {
        // Unloading comes before clearing, as the table is what leads to the bundles.
        foreach (var bundle in assetBundleTable.Values) bundle.Unload();
        assetBundleTable.Clear();
    }

    /// <summary>Bytes that don't have the manifest's hash are never opened, whether cached or downloaded.</summary>
    private static async Task<(byte[]? Bytes, string Error)> Download(string url, string hash, CancellationToken token)
    {
        var cache = DownloadCache.Bundles;
        // The cache is keyed by hash, so a changed bundle gets a new file. A damaged copy fails
        // the check and is downloaded and written again.
        if (await Worker.Run(() => Verified(cache.Read(hash)), token) is { } cached) return (cached, "0");
        var answer = await ServerRoute.Current.Storage.Get(url, token);
        if (answer.Bytes is null) return (null, $"{(int)answer.Status}");
        if (await Worker.Run(() => Verified(answer.Bytes), token) is not { } bytes) return (null, "Wrong Hash");
        // A failed write is only logged by the cache, so the verified bytes are still returned.
        await Worker.Run(() => cache.Write(hash, bytes), token);
        // The status goes along for the log, in case the verified bytes don't open as a bundle.
        return (bytes, $"{(int)answer.Status}");

        byte[]? Verified(byte[]? file) => file is not null && AssetBundleManifest.HashOf(file) == hash ? file : null;
    }
}
