using System.Collections;

namespace ZarnGame.Client;

/// <summary>A store for bundles without dependencies. The start-up's own bundles are in the <see cref="ZezAssetBundleReader"/>.</summary>
public sealed class MorviaAssetBundleReader : AssetBundleStore
{
    public static MorviaAssetBundleReader Instance => GameContext.Current.Get<MorviaAssetBundleReader>();

    /// <param name="callback">Also called after <paramref name="errorCallback"/>.</param>
    public IEnumerator LoadAssetBundleFromWWW(string name, bool replace = false, Action<string>? callback = null, Action<string>? errorCallback = null) =>
        Download(name, replace, callback, errorCallback);

    /// <returns><c>null</c> if the bundle was open already, or doesn't open.</returns>
    public AssetBundle? LoadAssetBundleFromLocal(string name) => AssetBundles.ContainsKey(name) ? null : Keep(name, ReadFile(Config.DataServerAddress, name));
}
