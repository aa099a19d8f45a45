namespace ZarnGame.Ui;

/// <summary>Every scene of the program, found by its class.</summary>
public static class SceneCatalog
{
    private static readonly Type[] Scenes =
    [
        .. ScreenAssemblies.Types
            .Where(type => type.IsSubclassOf(typeof(Scene)) && !type.IsAbstract)
            .OrderBy(Scene.NameOf, StringComparer.OrdinalIgnoreCase),
    ];

    public static IEnumerable<string> Names => Scenes.Select(Scene.NameOf);

    /// <summary>The scenes in a folder or below it: "Shop/Panel" within a project, or a project's own, such as "Ui/Kit".</summary>
    public static IEnumerable<string> NamesIn(string folder) => Scenes.Where(scene => IsIn(scene, folder)).Select(Scene.NameOf);

    /// <summary><c>null</c> if no scene has that name; case doesn't matter, and the class's name does as well.</summary>
    public static Scene? Make(string name)
    {
        var found = Scenes.FirstOrDefault(type =>
            Scene.NameOf(type).Equals(name, StringComparison.OrdinalIgnoreCase) || type.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        return found is null ? null : (Scene)Activator.CreateInstance(found)!;
    }

    private static bool IsIn(Type scene, string folder)
    {
        var own = SourceIndex.FolderOf(scene);
        return SourceIndex.IsWithin(own, folder) || SourceIndex.IsWithin($"{scene.Assembly.GetName().Name}/{own}", folder);
    }
}
