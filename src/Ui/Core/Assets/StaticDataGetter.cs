using System.Reflection;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Gives the client's assets by name, each kind from its own folder. A template is found by its name alone; a
/// sprite by folder and name.
/// </summary>
public static partial class StaticDataGetter
{
    /// <summary>The templates that all loaders read.</summary>
    public static TemplateLibrary Templates => WorldTemplates.Current.Library;

    /// <summary>Lets the templates of this world name classes of further assemblies. It comes before the first template is asked for.</summary>
    public static void Use(params Assembly[] others) => WorldTemplates.Current.Use(others);

    /// <summary>A template, sprite, texture, material or sound.</summary>
    /// <exception cref="PrefabNotFoundException">There is none of that name.</exception>
    public static T LoadAsset<T>(string folder, string name) where T : class =>
        FindAsset<T>(folder, name) is { } found ? found : throw new PrefabNotFoundException(PathOf(folder, name));

    /// <summary>Like <see cref="LoadAsset"/>, but returns <c>null</c> if the asset is missing.</summary>
    public static T? FindAsset<T>(string folder, string name) where T : class
    {
        var path = PathOf(folder, name);
        object? found = typeof(T) switch
        {
            var type when type == typeof(SceneObject) => Templates.Get(path[(path.LastIndexOf('/') + 1)..]),
            var type when type == typeof(Sprite) => FindSprite(path),
            var type when type == typeof(Texture) => FindSprite(path) is { } sprite ? sprite.Texture : null,
            var type when type == typeof(Material) => MaterialLibrary.Current.Find(name),
            var type when type == typeof(SoundClip) => GameSounds.Library.Names.Contains(name) ? GameSounds.Library.Find(name) : null,
            _ => throw new ArgumentException($"{typeof(T).Name} is no kind of asset"),
        };
        return (T?)found;
    }

    /// <summary>Finds all sprites of a folder. Their pictures are read when they are shown.</summary>
    /// <returns>Whether they were not all known yet.</returns>
    public static bool LoadAtlas(string folder)
    {
        if (!ReadFolders.Value.Add(PathOf(folder, ""))) return false;
        foreach (var name in GameSprites.Catalog.NamesIn(PathOf(folder, ""))) GameSprites.Get(PathOf(folder, name));
        return true;
    }

    public static Sprite? LoadSpriteInAtlas(string folder, string name) => FindSprite(PathOf(folder, name));

    /// <summary>Frees what else was loaded of a folder. Sprites share their pictures and are kept.</summary>
    public static void UnloadOtherAssets(string folder, string name) { }

    private static readonly WorldLocal<HashSet<string>> ReadFolders = new(static () => new(StringComparer.Ordinal));

    private static string PathOf(string folder, string name) => folder.EndsWith('/') ? folder + name : folder + "/" + name;

    private static Sprite? FindSprite(string path) => GameSprites.Store.Has(path) ? GameSprites.Get(path) : null;

    private static Sprite SpriteOf(string folder, string name) => LoadAsset<Sprite>(folder, name);

    private static SceneObject TemplateOf(string folder, string name) => LoadAsset<SceneObject>(folder, name);

    private static SceneObject? CopyOf(string folder, string name) =>
        FindAsset<SceneObject>(folder, name) is { } template ? SceneObject.Instantiate(template) : null;
}
