using Engine;

namespace ZarnGame.Ui;

/// <summary>What a developer can do with a scene from the command line.</summary>
public static class SceneCommands
{
    /// <summary>Twenty seconds, as some battles take to begin.</summary>
    private const int MostFramesOfStep = 20 * 60;

    /// <summary>Opens a scene in the current world, with its steps up to the named one.</summary>
    /// <exception cref="FormatException">There is no such step.</exception>
    public static void Open(Scene scene, string? lastStep = null, string language = "en")
    {
        // Not stored as the choice of the player, whose data folder this may be.
        GameWorld.EnterContext();
        GameContext.Current.Language = language;
        Try(scene, scene.Open);
        foreach (var step in StepsUpTo(scene, lastStep)) Try(scene, step.Run);
        new SceneObject("SceneKeys").AddComponent(new SceneKeys { Scene = scene });
    }

    /// <summary>Draws as much as there is: what fails is logged.</summary>
    /// <param name="after">Seconds between the last step and the picture; <c>null</c> waits until everything is still.</param>
    /// <returns>Whether nothing failed.</returns>
    /// <exception cref="FormatException">There is no such step.</exception>
    public static bool WritePicture(Scene scene, string? lastStep, double? after, string file, string language, WindowShape shape)
    {
        using var host = new HeadlessHost(shape.Width, WindowShape.Height) { FailsOnErrors = false };
        GameLanguage.Preset(language);
        Try(scene, scene.Open);
        foreach (var step in StepsUpTo(scene, lastStep))
        {
            host.Settle(MostFramesOfStep);
            Try(scene, step.Run);
        }
        if (after is { } seconds) host.Wait(seconds);
        else host.Settle();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllBytes(file, host.Picture());
        return host.TakeErrors().Count == 0;
    }

    /// <exception cref="FormatException">There is no such scene.</exception>
    public static Scene Find(string name) =>
        SceneCatalog.Make(name) ?? throw new FormatException($"There is no scene '{name}'. ./run --scene lists them.");

    /// <summary>What fails here, say for a broken template, is reported like a failing hook: the window stays.</summary>
    private static void Try(Scene scene, Action action)
    {
        try
        {
            action();
        }
        catch (Exception fault)
        {
            Log.Error($"The scene {scene.Name} failed", fault);
        }
    }

    private static IEnumerable<SceneStep> StepsUpTo(Scene scene, string? last)
    {
        if (last is null) return [];
        var count = scene.Steps.TakeWhile(step => !step.Name.Equals(last, StringComparison.OrdinalIgnoreCase)).Count();
        if (count < scene.Steps.Count) return scene.Steps.Take(count + 1);
        throw new FormatException(scene.Steps.Count == 0
            ? "The scene has no steps."
            : $"The scene has no step '{last}', but {string.Join(", ", scene.Steps.Select(step => step.Name))}.");
    }
}
