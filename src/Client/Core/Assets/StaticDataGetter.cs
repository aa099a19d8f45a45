using System.Reflection;
using Engine;

namespace ZarnGame;

/// <summary>Gives the client's assets by name, each kind from its own folder.</summary>
public static partial class StaticDataGetter
{
    /// <summary>The templates that all loaders read; tools and tests may add their own.</summary>
    public static TemplateLibrary Templates => WorldTemplates.Current;

    /// <summary>Lets the templates of this world name classes of further assemblies. It comes before the first template is asked for.</summary>
    public static void Use(params Assembly[] others) => WorldTemplates.Use(others);

    /// <summary>A screen element's template, by its class's name.</summary>
    /// <exception cref="PrefabNotFoundException">There is none.</exception>
    public static SceneObject LoadUI(string name) => Templates.Get(name) is { } template ? template : throw new PrefabNotFoundException("UI/" + name);

    /// <summary>The same, a moment later: what waits for it can be drawn first.</summary>
    public static async Task<SceneObject> LoadUIAsync(string name)
    {
        await Task.Yield();
        return LoadUI(name);
    }
}
