using System.Collections;

namespace ZarnGame.Client;

/// <summary>A store that opens a bundle together with those it depends on.</summary>
public sealed class MorviaAssetBundleReaderPlus : AssetBundleStore
{
    private const string ManifestFile = "default";

    public static MorviaAssetBundleReaderPlus Instance => GameContext.Current.Get<MorviaAssetBundleReaderPlus>();

    /// <param name="callback">Also called after <paramref name="errorCallback"/>.</param>
    public IEnumerator LoadAssetBundleFromWeb(string name, Action<string>? callback = null, Action<string>? errorCallback = null) =>
        Download(name, replace: false, callback, errorCallback);

    /// <returns><c>null</c> if the bundle was open already, or if it or the folder's manifest doesn't open.</returns>
    public AssetBundle? LoadAssetBundleFromLocal(string folder, string name)
    {
        if (AssetBundles.ContainsKey(name) || AssetBundleManifest.Parse(ReadFile(folder, ManifestFile)) is not { } manifest) return null;
        foreach (var dependency in manifest.GetAllDependencies(name).Where(dependency => !AssetBundles.ContainsKey(dependency)))
            Keep(dependency, ReadFile(folder, dependency));
        return Keep(name, ReadFile(folder, name));
    }
}
