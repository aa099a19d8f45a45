using System.Reflection;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Shows one screen or piece alone, with made-up data. A class that derives from this one is all it takes:
/// <c>./run --scene</c> lists it, and the tests run it with all its steps.
/// </summary>
public abstract class Scene
{
    private readonly List<SceneStep> steps = [];
    private readonly List<(ScreenFaultKind Kinds, string Path)> tolerated = [];
    private Canvas? canvas;

    /// <summary>The class's name without "Scene" at its end.</summary>
    public string Name => NameOf(GetType());

    /// <summary>What can be done in this scene, in the order in which it makes sense.</summary>
    public IReadOnlyList<SceneStep> Steps => steps;

    /// <summary>The whole screen, 1920 x 1080 on displays of 16:9; made when first asked for.</summary>
    protected Canvas Canvas => canvas == null ? canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>() : canvas;

    public static string NameOf(Type scene) =>
        scene.Name.EndsWith(nameof(Scene), StringComparison.Ordinal) ? scene.Name[..^nameof(Scene).Length] : scene.Name;

    /// <summary>Builds the scene in the current world.</summary>
    public void Open()
    {
        GameWorld.Enter();
        Build();
    }

    public bool Tolerates(ScreenFault fault) => tolerated.Exists(entry => entry.Kinds.HasFlag(fault.Kind)
        && (entry.Path == "" || $"/{fault.Path}/".Contains($"/{entry.Path}/", StringComparison.Ordinal)));

    /// <summary>Tells the screen check that something is deliberate.</summary>
    /// <param name="path">An object's name or a part of its path; it covers that object's children too. Empty for the whole scene.</param>
    protected void Tolerate(ScreenFaultKind kinds, string path = "") => tolerated.Add((kinds, path));

    /// <summary>Makes the objects and names the steps.</summary>
    protected abstract void Build();

    /// <summary>Starts a real server for this scene and logs in to a prepared account. Its data has arrived when this returns.</summary>
    /// <param name="date">The server's date, for screens that follow a calendar; by default the world's.</param>
    protected static void LogIn(AccountStage stage, DateTime? date = null) =>
        Assembly.Load(ISceneServer.ProgramAssembly).Instances<ISceneServer>().Single().LogIn(stage, date);

    protected void Step(string name, Action run) => steps.Add(new SceneStep(name, run));

    /// <summary>Puts a plain drawing of 1920 x 1080 on the canvas. In a window of another shape it grows to cover all of it.</summary>
    protected DrawnGraphic Draw(Action<SKCanvas> drawing) => Fill(new DrawnGraphic
    {
        TakesHits = false,
        Drawing = sheet =>
        {
            var (size, reference) = (Canvas.Rect.Size, Canvas.ReferenceSize);
            var scale = Math.Max(size.X / reference.X, size.Y / reference.Y);
            using (sheet.Placed((size.X - reference.X * scale) / 2, (size.Y - reference.Y * scale) / 2, scale)) drawing(sheet);
        },
    });

    /// <summary>Puts a component on the canvas that covers all of it.</summary>
    protected T Fill<T>(T component) where T : Component
    {
        var thing = new SceneObject(typeof(T).Name, Canvas.Transform, rect: true);
        thing.Rect.AnchorMin = new(0, 0);
        thing.Rect.AnchorMax = new(1, 1);
        thing.Rect.Fill();
        return (T)thing.AddComponent(component);
    }
}

/// <summary>Something to do in a scene: a press, a change of data, the next stage of a battle.</summary>
public sealed record SceneStep(string Name, Action Run);
