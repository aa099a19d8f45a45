using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A package of assets that is loaded beside the program's own content. What was taken from it stays valid after it is unloaded.</summary>
public sealed class AssetBundle(AssetPackage package)
{
    /// <returns><c>null</c> if the bytes are missing or no package.</returns>
    public static AssetBundle? Open(string name, byte[]? bytes)
    {
        try
        {
            return bytes is null ? null : new AssetBundle(AssetPackage.Open(name, bytes));
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <summary>A <see cref="Sprite"/>, or any type that <see cref="AssetPackage"/> reads.</summary>
    /// <returns><c>null</c> if there is no such asset of that type.</returns>
    public T? LoadAsset<T>(string name) where T : class
    {
        try
        {
            if (typeof(T) != typeof(Sprite)) return package.Read<T>(name);
            return package.Read<SKImage>(name) is { } picture ? new Sprite(new Texture(picture, name)) as T : null;
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException)
        {
            return null;
        }
    }

    /// <summary>Every asset of the type, by its name without the file's ending.</summary>
    public IEnumerable<(string Name, T Asset)> LoadAllAssets<T>() where T : class
    {
        foreach (var name in package.Names.Select(static file => Path.ChangeExtension(file, null)).Distinct())
        {
            if (LoadAsset<T>(name) is { } asset) yield return (name, asset);
        }
    }

    public void Unload() => package.Dispose();
}
