using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Loads sprites by paths with placeholders, from the game's own art, from its folder of single pictures or from
/// the web. What can't be loaded is not called back.
/// </summary>
public static partial class AsyncDataGetter
{
    public const string StreamAsset_ReplaceFrom = "{stream}";
    public const string WebShare_ReplaceFrom = "{share}";
    public const string Resource_ReplaceFrom = "{resource}/";
    public const string Lang_ReplaceFrom = "{lang}";
    public const string Suffix_Sprite = ".png";

    public static string StreamAsset_ReplaceTo => Config.StreamAddressForLoad;

    public static string WebShare_ReplaceTo => Path.Combine(Config.CLOUD_SHARE_STORAGE_PATH, "Assets");

    public static string Lang_ReplaceTo => Localizer.LanguageName;

    public static void LoadSprite(string path, Action<Sprite?>? onFinishCallback)
    {
        if (path.Contains(Resource_ReplaceFrom)) LoadFromResource(path, onFinishCallback);
        else OverlapUIManager.Instance.StartRoutine(LoadSpriteAsync(path, onFinishCallback));
    }

    /// <summary>Calls back immediately, with <c>null</c> if there is no such sprite.</summary>
    public static void LoadFromResource(string path, Action<Sprite?>? onFinishCallback)
    {
        var name = path.Replace(Resource_ReplaceFrom, "").Replace(Lang_ReplaceFrom, Lang_ReplaceTo);
        onFinishCallback?.Invoke(FindDrawn(name));
    }

    public static IEnumerator LoadSpriteAsync(string path, Action<Sprite?>? onFinishCallback)
    {
        yield return null;
        // Pictures that the game draws itself go before files.
        var drawn = path.StartsWith(StreamAsset_ReplaceFrom, StringComparison.Ordinal)
            ? FindDrawn(path[StreamAsset_ReplaceFrom.Length..].TrimStart('/').Replace(Lang_ReplaceFrom, Lang_ReplaceTo))
            : null;
        if (drawn == null) yield return Load();
        if (drawn != null) onFinishCallback?.Invoke(drawn);

        async Task Load() => drawn = await LoadFile(AddressOf(path));
    }

    /// <summary>The address of a picture: placeholders filled, double slashes made single but for that of the web's schemes.</summary>
    public static string AddressOf(string path) => (path
        .Replace(StreamAsset_ReplaceFrom, StreamAsset_ReplaceTo)
        .Replace(WebShare_ReplaceFrom, WebShare_ReplaceTo)
        .Replace(Lang_ReplaceFrom, Lang_ReplaceTo) + Suffix_Sprite)
        .Replace("//", "/").Replace("//", "/")
        .Replace("http:/", "http://").Replace("https:/", "https://");

    private static Sprite? FindDrawn(string name) => GameSprites.Store.Has(name) ? GameSprites.Get(name) : null;

    private static async Task<Sprite?> LoadFile(string address)
    {
        try
        {
            var isOnWeb = address.StartsWith("http", StringComparison.Ordinal);
            var bytes = isOnWeb
                ? await IScreenSurroundings.Current.ClientFor(new Uri(address)).GetByteArrayAsync(address)
                : await File.ReadAllBytesAsync(address);
            // Decoded by a worker: the first frame that shows it should not wait for it.
            var picture = await Worker.Run(() => SKImage.FromEncodedData(bytes)?.ToRasterImage(ensurePixelData: true));
            return picture is null ? null : new Sprite(new Texture(picture, Path.GetFileNameWithoutExtension(address)));
        }
        catch (Exception fault) when (fault is HttpRequestException or OperationCanceledException or IOException or UnauthorizedAccessException
            or InvalidOperationException or UriFormatException)
        {
            Log.Warning($"Can't load the picture {address}: {fault.Message}");
            return null;
        }
    }
}
