/*
 * Hands out sprites from a two-level table, first by group and then by sprite name. A bundle's
 * group is filled from the open bundle at the first request and kept, even if it is empty, so the
 * bundle must be loaded before that. Web pictures share one group of their own, keyed by address,
 * which Download fills and Show reads.
 */
using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Caches the sprites of the bundles in the <see cref="MorviaAssetBundleReader"/>, and single pictures from the web.</summary>
public sealed class ImageLoader
{
    public const string ASSETBUNDLE_EXTENSION_NAME = ".oskra3d";

    /// <summary>
    /// Shares the table's keys with the bundle names, so no bundle may be asked for under this
    /// name.
    /// </summary>
    private const string WebGroup = "WWW";

    private readonly Dictionary<string, Dictionary<string, Sprite>> imageTable = new() { [WebGroup] = [] };

    public static ImageLoader Instance => GameContext.Current.Get<ImageLoader>();

    /// <summary>The bundle is read once, at the first call.</summary>
    public IReadOnlyDictionary<string, Sprite> LoadAllImageInPath(string bundleName) => imageTable.TryGetValue(bundleName, out var group)
        ? group
        : imageTable[bundleName] = MorviaAssetBundleReader.Instance.LoadAllAsset<Sprite>(bundleName + ASSETBUNDLE_EXTENSION_NAME).ToDictionary();

    /// <summary>
    /// The bundle name comes without its extension: "icons" reads from "icons.oskra3d".
    /// </summary>
    public Sprite? LoadImage(string fileName, string bundleName) => LoadAllImageInPath(bundleName).GetValueOrDefault(fileName);

    /// <summary>The image stays hidden until its picture has arrived.</summary>
    public void loadImageFromWWW(Component host, Image target, string url)
    {
        target.Enabled = false;
        host.StartRoutine(Show(target, url));
    }

    private IEnumerator Show(Image target, string url)
    {
        if (!imageTable[WebGroup].ContainsKey(url)) yield return Download(url);
        // The image may be gone after the wait, and a failed download leaves no entry; the image
        // then stays hidden.
        if (target != null && imageTable[WebGroup].TryGetValue(url, out var sprite))
        {
            target.Sprite = sprite;
            target.Enabled = true;
        }
    }

    private async Task Download(string url)
    {
        // Nothing is stored for an empty or undecodable answer, so the next request for the
        // address downloads again.
        if ((await ServerRoute.Current.Storage.Get(url)).Bytes is { Length: > 0 } bytes && SKImage.FromEncodedData(bytes) is { } picture)
            imageTable[WebGroup][url] = new Sprite(new Texture(picture, url));
    }
}
