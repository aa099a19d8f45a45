/*
 * Keeps opened bundles by name for the readers derived from it. Each way of loading hands Load a
 * different fetch, and Load waits for its turn, fetches the bytes and passes them to Keep, which
 * opens them and enters the bundle in AssetBundles. Assets can then be taken from that table until
 * the bundle is unloaded. The loads are iterators, so nothing happens until a routine runs them.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Open bundles by name, with reference counts. The loads are routines.</summary>
public abstract class AssetBundleStore
{
    public Dictionary<string, AssetBundle> AssetBundles { get; } = [];

    /// <summary>
    /// Names whose bytes are being fetched; Load uses it to let one load per name run at a time.
    /// </summary>
    public HashSet<string> InLoading { get; } = [];

    /// <summary>
    /// Kept apart from the open bundles: AddReference opens nothing, and loading a bundle doesn't
    /// count as a reference.
    /// </summary>
    public Dictionary<string, int> AssetBundleReferenceCount { get; } = [];

    /// <summary>How many bundles the running <see cref="LoadAssetBundles"/> has finished.</summary>
    public int CurrentCompletes { get; private set; }

    /// <summary>
    /// Also true before the first load, and after loads that failed.
    /// </summary>
    public bool isDone => InLoading.Count == 0;

    /// <returns><c>null</c> unless the bundle is open and has such an asset.</returns>
    public T? LoadAsset<T>(string? assetName, string bundleName) where T : class => AssetBundles.GetValueOrDefault(bundleName)?.LoadAsset<T>(assetName ?? "");

    public List<(string Name, T Asset)> LoadAllAsset<T>(string bundleName) where T : class =>
        [.. AssetBundles.GetValueOrDefault(bundleName)?.LoadAllAssets<T>() ?? []];

    public async Task<T?> LoadAssetAsync<T>(string? assetName, string bundleName) where T : class
    {
        // The bundle is looked up after this frame, so one that is unloaded meanwhile gives null.
        await Delay.NextFrame();
        return LoadAsset<T>(assetName, bundleName);
    }

    /// <summary>Opens a bundle that ships with the program.</summary>
    public IEnumerator LoadAssetBundle(string name, bool replace = false, Action<string>? callback = null) =>
        Load(name, replace, () => Task.FromResult(ReadFile(Config.StreamAddressForABLoad, name)), callback, errorCallback: null);

    /// <summary>
    /// Reads on a worker, whereas LoadAssetBundle reads within the frame that runs it.
    /// </summary>
    public IEnumerator LoadStreamingBundle(string name, bool replace = false) =>
        Load(name, replace, () => Worker.Run(() => ReadFile(Config.StreamAddressForLoad, name)), callback: null, errorCallback: null);

    public IEnumerator LoadAssetBundles(IReadOnlyDictionary<string, OskraAssetBundleInformation> bundles, Component host, bool replace = false)
    {
        CurrentCompletes = 0;
        foreach (var name in bundles.Keys)
        {
            // One bundle after another; one that doesn't open is counted as well, because Load
            // then ends normally.
            yield return host.StartRoutine(LoadAssetBundle(name, replace));
            CurrentCompletes++;
        }
    }

    public void AddReference(string name) => AssetBundleReferenceCount[name] = AssetBundleReferenceCount.GetValueOrDefault(name) + 1;

    /// <summary>The last reference unloads the bundle.</summary>
    public void RemoveReference(string name)
    {
        // With a count of 2 this leaves 1 and returns; with 1 it reaches 0 and goes on to unload.
        // A name without references is left alone.
        if (!AssetBundleReferenceCount.ContainsKey(name) || --AssetBundleReferenceCount[name] > 0) return;
        AssetBundleReferenceCount.Remove(name);
        UnloadAssetBundle(name);
    }

    public void UnloadAssetBundle(string name)
    {
        if (AssetBundles.Remove(name, out var bundle)) bundle.Unload();
    }

    public void UnloadAllAssetBundle()
    {
        // The names are copied first, because each call removes an entry from the dictionary.
        foreach (var name in AssetBundles.Keys.ToList()) UnloadAssetBundle(name);
    }

    /// <summary>
    /// A refused name gives null, just as a missing or unreadable file does.
    /// </summary>
    protected static byte[]? ReadFile(string folder, string name) => Config.IsPlainName(name) ? DownloadCache.ReadFile(Path.Combine(folder, name)) : null;

    protected IEnumerator Download(string name, bool replace, Action<string>? callback, Action<string>? errorCallback) =>
        Load(name, replace, async () => (await ServerRoute.Current.Storage.Get(Config.DataServerAddress + name)).Bytes, callback, errorCallback);

    /// <returns><c>null</c> if the bytes are no bundle; one that is open under this name then stays.</returns>
    protected AssetBundle? Keep(string name, byte[]? bytes)
    {
        if (AssetBundle.Open(name, bytes) is not { } bundle) return null;
        // Once the entry is overwritten, the store could no longer reach the old bundle to unload
        // it.
        UnloadAssetBundle(name);
        return AssetBundles[name] = bundle;
    }

    private IEnumerator Load(string name, bool replace, Func<Task<byte[]?>> fetch, Action<string>? callback, Action<string>? errorCallback)
    {
        while (InLoading.Contains(name)) yield return Wait.NextFrame;
        // Checked after the wait, so a second request for the same name finds the bundle that the
        // first has opened and fetches nothing.
        if (replace || !AssetBundles.ContainsKey(name))
        {
            InLoading.Add(name);
            try
            {
                var fetching = fetch();
                while (!fetching.IsCompleted) yield return Wait.NextFrame;
                // The task is complete, so this doesn't block; it rethrows what the fetch threw.
                if (Keep(name, fetching.GetAwaiter().GetResult()) is null) errorCallback?.Invoke(name);
            }
            finally
            {
                // Without this, a failed fetch would leave later loads of the name waiting
                // forever.
                InLoading.Remove(name);
            }
        }
        // Reached as well when the bundle was open already.
        callback?.Invoke(name);
        yield return Wait.NextFrame;
    }
}

public readonly record struct OskraAssetBundleInformation(int Version, uint CRC);
