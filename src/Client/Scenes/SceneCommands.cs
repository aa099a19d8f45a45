using Engine;

namespace ZarnGame;

/// <summary>What a developer can do with a scene from the command line.</summary>
public static class SceneCommands
{
    /// <summary>Opens a scene in the current world, with its steps up to the named one.</summary>
    /// <exception cref="FormatException">There is no such scene or step.</exception>
    public static Scene Open(string name, string? lastStep = null)
    {
        var scene = Find(name);
        scene.Open();
        foreach (var step in StepsUpTo(scene, lastStep)) step.Run();
        new SceneObject("SceneKeys").AddComponent(new SceneKeys { Scene = scene });
        return scene;
    }

    /// <exception cref="FormatException">There is no such scene or step.</exception>
    public static void WritePicture(string name, string? lastStep, string file)
    {
        var scene = Find(name);
        using var host = new HeadlessHost();
        scene.Open();
        host.Settle();
        foreach (var step in StepsUpTo(scene, lastStep))
        {
            step.Run();
            host.Settle();
        }
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllBytes(file, host.Picture());
    }

    private static Scene Find(string name) =>
        SceneCatalog.Make(name) ?? throw new FormatException($"There is no scene '{name}'. ./run --scene lists them.");

    private static IEnumerable<SceneStep> StepsUpTo(Scene scene, string? last)
    {
        if (last is null) return [];
        var count = scene.Steps.TakeWhile(step => !step.Name.Equals(last, StringComparison.OrdinalIgnoreCase)).Count();
        if (count < scene.Steps.Count) return scene.Steps.Take(count + 1);
        throw new FormatException($"The scene has no step '{last}', but {string.Join(", ", scene.Steps.Select(step => step.Name))}.");
    }
}
